import { observer } from 'mobx-react-lite';
import { NewsFeedController } from '../../controller/home/NewsFeedController';
import { useController } from '../../core/PageStackView';
import { AppBar } from '../../widgets/AppBar';
import { RefreshList } from '../../widgets/list/RefreshList';
import { EmptyView } from '../../widgets/state/EmptyView';
import { LoadingWidget } from '../../widgets/state/LoadingWidget';
import { SkeletonList } from '../../widgets/state/SkeletonList';

const channel = 'toutiao';

/** The news alone, for a user who has not consented to the privacy terms. */
export default observer(function SimpleModePage() {
  const feed = useController('NewsFeedController', () => new NewsFeedController(channel), channel);
  return (
    <div className="flex h-full flex-col bg-[#f5f7fa]">
      <AppBar title="资讯" showLeading={false} />
      <div className="min-h-0 flex-1">
        <RefreshList onRefresh={() => feed.getResources()}>
          <LoadingWidget
            isLoading={feed.newsList === null}
            data={feed.newsList?.length}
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
