const positions: Readonly<Record<string, string>> = {
  C: '中锋',
  SF: '小前锋',
  PF: '大前锋',
  SG: '得分后卫',
  PG: '组织后卫',
  F: '前锋',
  G: '后卫',
};

/** Where a basketball player plays, for the server's letters. */
export const positionName = (code: string | null) => positions[code ?? ''] ?? '';
