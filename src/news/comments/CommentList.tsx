import { observer } from 'mobx-react-lite';
import type { CellProps } from '../../kit/list/GroupedList';
import { PillSwitch } from '../../kit/tabs/PillSwitch';
import type { CommentEntity } from './CommentEntity';
import { CommentRows, useComments } from './CommentRows';
import { CommentView } from './CommentView';
import { commentOrders, type NewsCommentsController } from './NewsCommentsController';
import { showReplies } from './showReplies';

const orders = [commentOrders.byHeat, commentOrders.byTime];

interface Props {
  comments: NewsCommentsController;
  className?: string;
}

/** What users say about something published, and in which order. */
export const CommentList = observer(({ comments, className = '' }: Props) => {
  const { total, sortType } = comments;
  return (
    <section className={`flex flex-col ${className}`}>
      <header className="flex h-48 shrink-0 items-center justify-between px-16">
        <h2 className="font-medium text-16">评论{total ? ` ${total}` : ''}</h2>
        {!!total && (
          <PillSwitch
            labels={['按热度', '按时间']}
            index={orders.indexOf(sortType.value)}
            onIndex={index => void comments.sort(orders[index]!)}
          />
        )}
      </header>
      <CommentRows comments={comments} cell={Cell} empty="暂无评论，快来抢沙发" />
    </section>
  );
});

const Cell = observer(({ row: comment }: CellProps<CommentEntity>) => {
  const comments = useComments();
  const { replyCount, isDeleted } = comment;
  return (
    <CommentView
      comment={comment}
      comments={comments}
      replies={replyCount}
      {...(!(isDeleted && !replyCount) && { onTap: () => void showReplies(comment, comments) })}
    />
  );
});
