import { ask, done } from '../../server/ask';

export const PostApi = {
  /** The addresses of the pictures are separated by commas. */
  publishPost: (imgs: string, content: string) => ask('/info/app-publish-do/publishPost', done, { content, imgs }),

  deletePost: (id: number) => ask('/info/app-publish-do/deletePost', done, { id }),
};
