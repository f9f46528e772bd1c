/** What is said of a match that isn't played to its end, by its state. Any other one has a score or is still to come. */
export const footballWords: Readonly<Record<number, string>> = {
  8: '取消',
  9: '中断',
  10: '腰斩',
  11: '延期',
  12: '待定',
};

export const basketballWords: Readonly<Record<number, string>> = {
  11: '中断',
  12: '取消',
  13: '延期',
  14: '腰斩',
  15: '待定',
};
