import { useState } from 'react';
import type { CellProps } from '../kit/list/GroupedList';
import { PagedRows } from '../kit/list/PagedRows';
import { PageFrame } from '../kit/PageFrame';
import { EmptyView } from '../kit/state/EmptyView';
import { SkeletonList } from '../kit/state/SkeletonList';
import { resourceList } from '../resources/resourceList';
import { SimpleNewsCell } from './NewsCell';
import type { NewsEntity } from './NewsEntity';
import { NewsPostCell } from './NewsPostCell';
import { newsClassOf, newsFeed } from './newsFeed';

const channel = 'toutiao';

/** The news alone, for a user who has not consented to the privacy terms. */
export default function SimpleModePage() {
  const [news] = useState(() => newsFeed(channel));
  const refresh = async () => (await resourceList(channel).renew()) && news.reload();
  return (
    <PageFrame title="资讯" showLeading={false} className="bg-[#f5f7fa]">
      <PagedRows
        list={news}
        cell={Row}
        onRefresh={refresh}
        loadingView={<SkeletonList />}
        empty={<EmptyView text="暂无资讯" height={400} />}
      >
        <div className="h-8" />
      </PagedRows>
    </PageFrame>
  );
}

const Row = ({ row }: CellProps<NewsEntity>) =>
  row.isPost ? <NewsPostCell data={row} simple /> : <SimpleNewsCell news={row} classId={newsClassOf(channel)} />;
