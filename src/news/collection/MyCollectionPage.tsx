import { useState } from 'react';
import { LoginFirst } from '../../account/LoginFirst';
import { PagedList } from '../../core/PagedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePagesAhead } from '../../kit/list/usePagesAhead';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { Pager } from '../../kit/tabs/Pager';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { ArticleApi } from '../article/ArticleApi';
import { CollectionCell } from './CollectionCell';
import { LoadingCollection } from './LoadingCollection';

/** By the numbers of the kinds. */
const kinds = ['全部', '文章', '帖子', '视频'];

/** The articles, posts and videos that the user has collected. */
export default function MyCollectionPage() {
  const tabs = useTabs();
  usePagesAhead('/home/news', '/home/videoNews');
  return (
    <PageFrame title="收藏">
      <LoginFirst>
        <TabBar labels={kinds} {...tabs} className="h-44 bg-white text-15" />
        <Pager {...tabs}>
          {kinds.map((kind, type) => (
            <Collection key={kind} type={type} />
          ))}
        </Pager>
      </LoginFirst>
    </PageFrame>
  );
}

function Collection({ type }: { type: number }) {
  const [items] = useState(
    () => new PagedList((page, how) => ArticleApi.getMyCollection(type, page, how), { personal: true }),
  );
  useVisits(items);
  return (
    <PagedRows
      list={items}
      cell={CollectionCell}
      rowHeight={103}
      empty="暂无收藏"
      loadingView={<LoadingCollection />}
    />
  );
}
