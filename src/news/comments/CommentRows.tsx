import { observer } from 'mobx-react-lite';
import { type ComponentType, createContext, useContext, useMemo } from 'react';
import { type CellProps, GroupedList } from '../../kit/list/GroupedList';
import { LoadMore } from '../../kit/list/LoadMore';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { repeat, Skeleton } from '../../kit/state/Skeleton';
import type { CommentEntity } from './CommentEntity';
import type { NewsCommentsController } from './NewsCommentsController';

const Found = createContext<NewsCommentsController | null>(null);

/** For the cells: the comments that theirs is one of. */
export const useComments = () => useContext(Found)!;

interface Props {
  comments: NewsCommentsController;
  cell: ComponentType<CellProps<CommentEntity>>;
  empty: string;
}

/** Comments or replies, in a scroller with whatever stands above. */
export const CommentRows = observer(({ comments, cell, empty }: Props) => {
  const { list, comments: rows, sortType } = comments;
  const sections = useMemo(() => [{ key: 'comments', rows }], [rows]);
  return (
    <LoadingWidget
      load={list}
      data={rows.length}
      loadingView={<Skeleton>{repeat(8, placeholder)}</Skeleton>}
      emptyView={<EmptyView text={empty} height={260} />}
    >
      {() => (
        <Found value={comments}>
          <GroupedList sections={sections} cell={cell} busy={sortType.isAhead} />
          <LoadMore more={list.more} onLoad={list.loadMore} noMoreText={undefined} />
        </Found>
      )}
    </LoadingWidget>
  );
});

const placeholder = (
  <div className="flex gap-8 border-line border-b bg-white px-16 py-12">
    <ShimmerBox className="size-32 shrink-0 rounded-full" />
    <div className="grow">
      <ShimmerBox className="h-14 w-96" />
      <ShimmerBox className="mt-12 h-16" />
      <ShimmerBox className="mt-10 h-12 w-120" />
    </div>
  </div>
);
