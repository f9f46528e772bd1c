import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LoginFirst } from '../../account/LoginFirst';
import { Loaded } from '../../core/Loaded';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { Block } from '../../kit/Block';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { onEvent } from '../../platform/analytics';
import { PointsApi } from '../PointsApi';
import { PointsTaskInfoEntity } from './PointsTaskEntity';
import { SignInCard } from './SignInCard';
import { TaskCard } from './TaskCard';

/** The user's points, and how to earn and spend them. */
export default function PointsTaskPage() {
  return (
    <PageFrame
      title={<span className="sr-only">积分任务</span>}
      leadingColor="white"
      barClass="bg-brand text-white"
      className="bg-ground"
    >
      <div className="absolute inset-x-0 top-0 -z-1 h-235 bg-linear-to-b from-60% from-brand to-ground" />
      <Scroller className="flex flex-col px-8 pb-[calc(16px+env(safe-area-inset-bottom))]">
        <LoginFirst>
          <PointsTasks />
        </LoginFirst>
      </Scroller>
    </PageFrame>
  );
}

/** Holds the place of what is on its way. */
const blank = new PointsTaskInfoEntity();

const PointsTasks = observer(() => {
  const [load] = useState(() => new Loaded(PointsApi.getTask, { personal: true }));
  useVisits(load);
  const info = load.value ?? blank;
  const content = () => (
    <>
      <button
        type="button"
        className="flex w-1/2 flex-col items-start gap-4 px-12 pt-4 pb-20 text-white"
        onClick={() => void pages.push('/home/task/points')}
      >
        <span className="text-14">我的积分</span>
        <span className="flex items-center gap-6 font-medium text-28 leading-34">
          {load.value ? (info.points ?? 0) : '-'}
          <AssetImage name="arrow_right.png" width={6} height={10} tint="white" />
        </span>
      </button>
      <SignInCard days={load.value ? (info.signDays ?? 0) : null} />
      <MarketEntry />
      {info.list?.length ? <TaskCard tasks={info.list} load={load} /> : null}
    </>
  );
  return (
    <LoadingWidget load={load} loadingView={content()}>
      {content}
    </LoadingWidget>
  );
});

const MarketEntry = () => (
  <Block
    className="mt-10 flex items-center gap-10 p-12"
    onTap={() => {
      onEvent('qd_jfdh');
      void pages.push('/home/task/market');
    }}
  >
    <AssetImage name="task_duihuan.png" width={40} />
    <span className="flex flex-1 flex-col gap-2">
      <span className="font-medium text-16">积分兑换</span>
      <span className="text-12 text-faint">大额优惠等你拿</span>
    </span>
    <AssetImage name="arrow_right.png" width={6} />
  </Block>
);
