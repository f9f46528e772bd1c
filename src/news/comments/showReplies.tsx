import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import type { CellProps } from '../../kit/list/GroupedList';
import { Scroller } from '../../kit/Scroller';
import { TitledBottomSheet } from '../../kit/sheet/TitledBottomSheet';
import type { CommentEntity } from './CommentEntity';
import { CommentField } from './CommentField';
import { CommentRows, useComments } from './CommentRows';
import { CommentView } from './CommentView';
import { NewsCommentsController } from './NewsCommentsController';
import { writeComment } from './writeComment';

/** Shows a comment, which is one of others, with the replies to it, and lets the user answer all of them. */
export const showReplies = (comment: CommentEntity, others: NewsCommentsController) =>
  pages.popup('sheet', () => <Replies comment={comment} others={others} />);

const Replies = observer(({ comment, others }: { comment: CommentEntity; others: NewsCommentsController }) => {
  const replies = useController(() => new NewsCommentsController(comment.newsId, comment));
  const { total } = replies;
  return (
    <TitledBottomSheet title="回复">
      <div className="-mx-16 flex h-[75dvh] flex-col">
        <Scroller className="flex flex-col pb-0">
          <CommentView
            comment={comment}
            comments={others}
            {...(!comment.isDeleted && { onTap: () => void writeComment(replies) })}
          />
          <h3 className="shrink-0 bg-ground px-16 py-10 font-medium text-14">全部回复{total ? ` ${total}` : ''}</h3>
          <CommentRows comments={replies} cell={Reply} empty="暂无回复" />
        </Scroller>
        {!comment.isDeleted && (
          <footer className="flex shrink-0 border-line border-t-[0.5px] px-16 py-8">
            <CommentField comments={replies} />
          </footer>
        )}
      </div>
    </TitledBottomSheet>
  );
});

const Reply = observer(({ row: reply }: CellProps<CommentEntity>) => {
  const replies = useComments();
  return (
    <CommentView
      comment={reply}
      comments={replies}
      {...(!reply.isDeleted && { onTap: () => void writeComment(replies, reply) })}
    />
  );
});
