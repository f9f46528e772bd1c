/**
 * What this build of the app shows already. Whoever builds a feature switches it on here.
 */

/** The bottom tabs without a page so far: 0 首页, 2 方案, 3 数据, 4 我的. */
export const missingTabs = [0, 2, 3, 4];
