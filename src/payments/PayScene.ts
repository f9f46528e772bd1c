/** What is paid for, as the server numbers it. */
export const PayScene = {
  expert: 1,
  subs: 2,
  ai: 3,
  /** A single pick of a model, which counts as the model. */
  aiSingle: 3,
  vip: 4,
  secret: 5,
  planForm: 6,
} as const;
export type PayScene = (typeof PayScene)[keyof typeof PayScene];
