import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Failure } from '../src/core/Failure';
import { Loaded } from '../src/core/Loaded';
import { EmptyView } from '../src/kit/state/EmptyView';
import { LoadingExpertList } from '../src/kit/state/LoadingExpertList';
import { LoadingWidget } from '../src/kit/state/LoadingWidget';
import { SkeletonList } from '../src/kit/state/SkeletonList';
import { SkeletonSliverList } from '../src/kit/state/SkeletonSliverList';
import { SkeletonView } from '../src/kit/state/SkeletonView';
import type { Samples } from './KitPage';

const Screen = ({ children }: { children: ReactNode }) => <div className="h-600 bg-white">{children}</div>;

const loading = (fetch: () => Promise<number | Failure>) => {
  const load = new Loaded(fetch);
  const Sample = observer(() => (
    <div className="flex-1 bg-ground p-8 text-center">
      <LoadingWidget load={load} loadingView="loading" emptyView="empty">
        {() => 'content'}
      </LoadingWidget>
    </div>
  ));
  return <Sample />;
};

export default {
  LoadingWidget: () => (
    <div className="flex gap-10 px-16">
      {loading(() => new Promise(() => {}))}
      {loading(async () => new Failure())}
      {loading(async () => 0)}
      {loading(async () => 3)}
    </div>
  ),
  EmptyView: () => <EmptyView />,
  'EmptyView, button': () => <EmptyView text="请登录后查看" buttonText="去登录" onTap={() => {}} />,
  'EmptyView, no image': () => <EmptyView text="暂无内容，换个关键词吧～" showImage={false} height={30} />,
  SkeletonView: () => (
    <Screen>
      <SkeletonView />
    </Screen>
  ),
  LoadingExpertList: () => (
    <Screen>
      <LoadingExpertList />
    </Screen>
  ),
  SkeletonSliverList: () => (
    <Screen>
      <SkeletonSliverList />
    </Screen>
  ),
  SkeletonList: () => (
    <Screen>
      <SkeletonList />
    </Screen>
  ),
} satisfies Samples;
