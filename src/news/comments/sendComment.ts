import type { Loaded } from '../../core/Loaded';
import { doOnce } from '../../server/doOnce';
import type { CommentEntity } from './CommentEntity';
import type { NewsCommentsController } from './NewsCommentsController';
import { topicOf } from './topicOf';

/** Publishes a text once: what the user had said before tells whether one without a reply has arrived. Whether it has. */
export const sendComment = (
  text: string,
  comments: NewsCommentsController,
  answered: CommentEntity | null,
  before: Loaded<readonly CommentEntity[]>,
) =>
  doOnce({
    verb: '评论',
    what: `${topicOf(comments, answered).about} ${text}`,
    state: [before],
    before: () => before.value!,
    isDone: isNew => comments.hasArrived(text, isNew),
    send: () => comments.doSndComment(text, answered),
  });
