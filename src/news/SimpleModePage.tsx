import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AppBar } from '../kit/AppBar';
import { RefreshList } from '../kit/list/RefreshList';
import { EmptyView } from '../kit/state/EmptyView';
import { LoadingWidget } from '../kit/state/LoadingWidget';
import { SkeletonList } from '../kit/state/SkeletonList';
import { newsFeed } from './newsFeed';

/** The news alone, for a user who has not consented to the privacy terms. */
export default observer(function SimpleModePage() {
  const [news] = useState(() => newsFeed('toutiao'));
  return (
    <div className="flex h-full flex-col bg-[#f5f7fa]">
      <AppBar title="资讯" showLeading={false} />
      <div className="min-h-0 flex-1">
        <RefreshList onRefresh={news.reload}>
          <LoadingWidget
            load={news}
            data={news.rows.length}
            loadingView={<SkeletonList />}
            emptyView={<EmptyView text="暂无资讯" height={400} />}
          >
            {() => null}
          </LoadingWidget>
        </RefreshList>
      </div>
    </div>
  );
});
