import type { NewsCommentsController } from './NewsCommentsController';

/** What a comment is about, in the words of `drafts`, and what stands in its field as long as that is empty. */
export const topicOf = ({ newsId, origin }: NewsCommentsController, answered = origin) =>
  answered
    ? { about: `comment ${answered.id}`, hint: `回复 ${answered.userName ?? ''}` }
    : { about: `news ${newsId}`, hint: '说点什么~' };
