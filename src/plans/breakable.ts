/** Lets a justified text break and stretch after any Chinese character: hair spaces follow each of them. */
export const breakable = (text: string) => text.replace(/[\u4e00-\u9fa5]/g, '$&\u200a');
