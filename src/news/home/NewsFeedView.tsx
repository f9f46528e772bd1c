import { observer } from 'mobx-react-lite';
import { createContext, useContext } from 'react';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePagesAhead } from '../../kit/list/usePagesAhead';
import { EmptyView } from '../../kit/state/EmptyView';
import { SkeletonList } from '../../kit/state/SkeletonList';
import { NewsCell } from '../NewsCell';
import type { NewsEntity } from '../NewsEntity';
import { NewsPostCell } from '../NewsPostCell';
import { newsClassOf } from '../newsFeed';
import { FeedHeader } from './FeedHeader';
import { HotAuthorsCard } from './HotAuthorsCard';
import type { NewsFeedController } from './NewsFeedController';

const FeedContext = createContext<NewsFeedController | null>(null);

/** Stands for the authors among the news. */
const authors = { id: 'authors' };

type FeedRow = NewsEntity | typeof authors;

/** The news of a channel or collection, and what belongs to them. */
export const NewsFeedView = observer(({ feed }: { feed: NewsFeedController }) => {
  const { news, list } = feed;
  usePagesAhead('/home/news', '/home/videoNews');
  const hasAuthors = feed.has('hotExpert');
  const withAuthors = (rows: readonly FeedRow[]) =>
    hasAuthors ? rows.toSpliced(feed.hotAuthorIndex, 0, authors) : rows;
  return (
    <FeedContext value={feed}>
      <PagedRows
        list={news}
        handle={list}
        cell={Cell}
        sectionsOf={rows => [{ key: 'news', rows: withAuthors(rows) }]}
        rowHeight={130}
        loadingView={<SkeletonList />}
        empty={
          <>
            {hasAuthors && <Authors />}
            <EmptyView text="暂无资讯" height={400} />
          </>
        }
      >
        {news.phase !== 'loading' && <FeedHeader feed={feed} />}
      </PagedRows>
    </FeedContext>
  );
});

const Cell = ({ row }: CellProps<FeedRow>) => (row === authors ? <Authors /> : <News row={row as NewsEntity} />);

const Authors = observer(() => <HotAuthorsCard authors={useContext(FeedContext)!.hotAuthors.value ?? []} />);

const News = observer(({ row }: { row: NewsEntity }) => {
  const classId = newsClassOf(useContext(FeedContext)!.channelKey);
  return row.isPost ? <NewsPostCell data={row} /> : <NewsCell news={row} classId={classId} showTime />;
});
