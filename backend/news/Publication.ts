/** The kinds, as the app numbers them. */
export const newsTypes = { article: 1, post: 2, video: 3 };

/** What experts and users have published. */
export interface Publication {
  id: number;
  type: number;
  publishedAt: number;
}
