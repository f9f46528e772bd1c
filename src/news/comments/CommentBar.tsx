import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { numLimit, zanNum } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { collected } from '../article/collected';
import type { NewsEntity } from '../NewsEntity';
import { useLike } from '../useLike';
import { CommentField } from './CommentField';
import type { NewsCommentsController } from './NewsCommentsController';

interface Props {
  news: NewsEntity;
  comments: NewsCommentsController;
  /** Leads to the comments, or back from there. */
  onComments: () => void;
}

/** Stays below something published: what users can say about it, and do with it. */
export const CommentBar = observer(({ news, comments, onComments }: Props) => {
  const { isLiked, count, onLike } = useLike(news);
  const isCollected = collected.has(news);
  const total = comments.total ?? news.commentNum ?? 0;
  return (
    <div className="flex h-52 items-center gap-4 px-16">
      <CommentField comments={comments} />
      <Action name="评论" count={total && numLimit(total)} onTap={onComments}>
        <AssetImage name="comment.png" width={22} />
      </Action>
      <Action name="收藏" isOn={isCollected} onTap={() => void collected.toggle(news)}>
        <AssetImage name={isCollected ? 'news_collect1.png' : 'news_collect.png'} width={22} />
      </Action>
      <Action name="点赞" isOn={isLiked} count={count && zanNum(count)} onTap={onLike}>
        <AssetImage name={isLiked ? 'zan_red.png' : 'zan.png'} width={22} />
      </Action>
    </div>
  );
});

interface ActionProps {
  name: string;
  isOn?: boolean;
  /** Stands at the corner of the icon, unless there are none. */
  count?: string | number;
  onTap: () => void;
  children: ReactNode;
}

const Action = ({ name, isOn, count, onTap, children }: ActionProps) => (
  <button
    type="button"
    aria-label={`${name}${count || ''}`}
    aria-pressed={isOn}
    className="relative grid h-44 min-w-44 place-items-center"
    onClick={onTap}
  >
    {children}
    {!!count && (
      <span
        className={`absolute top-3 left-1/2 ml-5 whitespace-nowrap rounded-full bg-white px-2 text-10 leading-12 ${isOn ? 'text-brand' : 'text-sub'}`}
      >
        {count}
      </span>
    )}
  </button>
);
