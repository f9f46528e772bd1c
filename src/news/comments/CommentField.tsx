import { observer } from 'mobx-react-lite';
import { drafts } from '../../account/drafts';
import type { NewsCommentsController } from './NewsCommentsController';
import { topicOf } from './topicOf';
import { writeComment } from './writeComment';

/** Looks like a field, and opens one above the keyboard. It shows what the user has begun to write. */
export const CommentField = observer(({ comments }: { comments: NewsCommentsController }) => {
  const { about, hint } = topicOf(comments);
  const text = drafts.read(about);
  return (
    <button
      type="button"
      className={`touch-40 h-36 min-w-0 flex-1 rounded-full bg-ground px-16 text-left text-14 ${text ? '' : 'text-faint'}`}
      onClick={() => void writeComment(comments)}
    >
      <span className="block truncate">{text || hint}</span>
    </button>
  );
});
