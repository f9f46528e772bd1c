import { observer } from 'mobx-react-lite';
import { AvatarNameLabel } from '../../account/AvatarNameLabel';
import { numLimit, zanNum } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { Block } from '../../kit/Block';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { report } from '../report';
import { CommentApi, commentSupports } from './CommentApi';
import type { CommentEntity } from './CommentEntity';
import { commentLikes } from './commentLikes';
import type { NewsCommentsController } from './NewsCommentsController';

interface Props {
  comment: CommentEntity;
  /** Those that it is one of. */
  comments: NewsCommentsController;
  /** How many replies it has, for where they aren't on show. */
  replies?: number;
  onTap?: () => void;
}

/** A comment or reply, with what the user can do about it. */
export const CommentView = observer(({ comment, comments, replies, onTap }: Props) => {
  const { userId, userLogo, userName, fromComment, createTime, addr, isDeleted } = comment;
  return (
    <Block
      className="shrink-0 rounded-none border-line border-b-[0.5px] px-16 py-12 shadow-none"
      {...(onTap && { onTap })}
    >
      <div className="flex items-center justify-between gap-12">
        <AvatarNameLabel
          type={1}
          userId={userId}
          logo={userLogo}
          name={userName}
          avatarClass="size-32"
          nameClass="text-13"
        />
        {!isDeleted && <Like comment={comment} />}
      </div>
      <div className="mt-4 ml-40">
        {fromComment && (
          <p className="mb-6 rounded-4 bg-ground px-8 py-4 text-13 text-sub">
            <span className="wrap-anywhere line-clamp-2">{fromComment}</span>
          </p>
        )}
        <p className={`wrap-anywhere whitespace-pre-wrap text-15 ${isDeleted ? 'text-faint' : ''}`}>
          {comment.comment}
        </p>
        <div className="mt-6 flex items-center gap-12 text-12 text-faint">
          <span className="min-w-0 truncate">{[createTime, addr].filter(Boolean).join(' • ')}</span>
          {!!(isDeleted ? replies : replies !== undefined) && (
            <button
              type="button"
              className="touch-40 shrink-0 rounded-full bg-ground px-8 py-2 text-sub"
              onClick={onTap}
            >
              {replies ? `${numLimit(replies)}条回复` : '回复'}
            </button>
          )}
          {comment.deleted && <span className="ml-auto shrink-0">已删除</span>}
          {!isDeleted && <OwnOrOthers comment={comment} comments={comments} />}
        </div>
      </div>
    </Block>
  );
});

type PartProps = Pick<Props, 'comment' | 'comments'>;

const Like = observer(({ comment }: Pick<Props, 'comment'>) => {
  const isLiked = commentLikes.has(comment);
  const count = commentLikes.count(comment, comment.likeNum);
  return (
    <button
      type="button"
      aria-label={`点赞${count || ''}`}
      aria-pressed={isLiked}
      className={`touch-40 flex shrink-0 items-center gap-4 text-12 ${isLiked ? 'text-brand' : 'text-sub'}`}
      onClick={() => void commentLikes.toggle(comment)}
    >
      {count ? zanNum(count) : ''}
      <AssetImage name={isLiked ? 'zan_red.png' : 'zan.png'} width={18} />
    </button>
  );
});

/** Users delete what they have written, and report what others have. */
function OwnOrOthers({ comment, comments }: PartProps) {
  const isOwn = (comment.isUser ?? 0) > 0;

  async function remove() {
    if (await ConfirmDialog.alert('确定要删除吗？')) await comments.delete(comment);
  }

  return (
    <button
      type="button"
      className="touch-40 ml-auto shrink-0"
      onClick={() =>
        void (isOwn ? remove() : report(reason => CommentApi.support(comment, commentSupports.report, reason)))
      }
    >
      {isOwn ? '删除' : '举报'}
    </button>
  );
}
