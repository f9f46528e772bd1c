import { doOnce } from '../../core/doOnce';
import type { Loaded } from '../../core/Loaded';
import type { CommentEntity } from './CommentEntity';
import type { NewsCommentsController } from './NewsCommentsController';
import { sentComments } from './sentComments';
import { topicOf } from './topicOf';

/**
 * Publishes a text once, though its reply may get lost and the app may end: what the user had said before tells whether it
 * has arrived. Whether it has.
 */
export async function sendComment(
  text: string,
  comments: NewsCommentsController,
  answered: CommentEntity | null,
  before: Loaded<readonly CommentEntity[]>,
) {
  const what = `${topicOf(comments, answered).about} ${text}`;
  const sentBefore = sentComments.find(what);
  const twins = () => sentBefore ?? (before.value ?? []).flatMap(({ id, comment }) => (comment === text ? id! : []));
  const isSent = await doOnce({
    verb: '评论',
    what,
    state: [before],
    wasSent: !!sentBefore,
    isDone: () => comments.hasArrived(text, twins()),
    async send() {
      sentComments.add(what, twins());
      const answer = await comments.doSndComment(text, answered);
      if (answer === true || answer.code !== null) sentComments.remove(what);
      return answer;
    },
  });
  if (isSent) sentComments.remove(what);
  return isSent;
}
