import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../../kit/AssetImage';
import { ConfirmDialog } from '../../../kit/dialog/ConfirmDialog';
import { useLoad } from '../../../kit/list/useLoad';
import { useVisits } from '../../../kit/list/useVisits';
import { NetworkImage } from '../../../kit/NetworkImage';
import { EmptyView } from '../../../kit/state/EmptyView';
import { FailedView } from '../../../kit/state/FailedView';
import { SegmentTabBar } from '../../../kit/tabs/SegmentTabBar';
import { openLeague } from '../../../sport/openMatch';
import type { LeagueItemEntity } from '../../LeagueItemEntity';
import type { DataHotController } from './DataHotController';

interface Props {
  hot: DataHotController;
}

const titles = ['近期赛事', '最近访问'];

/** The leagues that play today, or those that the user has opened last. */
export const NearLeagues = observer(({ hot }: Props) => {
  const { topIndex, showTop } = hot;

  async function clear() {
    if (await ConfirmDialog.alert('要清除最近访问吗？')) hot.clearVisited();
  }
  return (
    <section className="shrink-0 border-ground border-b-8">
      <div className="flex items-center justify-between bg-ground pt-10 pr-17">
        <SegmentTabBar labels={titles} index={topIndex} onTap={showTop} labelClass="px-10" needEnd={false} scrollable />
        {topIndex === 1 && (
          <button type="button" aria-label="清除最近访问" className="touch-40" onClick={clear}>
            <AssetImage name="msg_clear_all.png" width={20} tint="#999999" />
          </button>
        )}
      </div>
      {topIndex === 0 ? <Today hot={hot} /> : <Leagues hot={hot} leagues={hot.visited} />}
    </section>
  );
});

const Today = observer(({ hot }: Props) => {
  const { today } = hot;
  useLoad(today);
  // Another day may have begun.
  useVisits(today);
  if (today.phase === 'failed') return <FailedView onRetry={today.reload} height={176} />;
  // Also when the server has yet to name one.
  if (!today.value?.length) return <div className="h-176" />;
  return <Leagues hot={hot} leagues={today.value} />;
});

const Leagues = ({ hot, leagues }: Props & { leagues: readonly LeagueItemEntity[] }) =>
  leagues.length ? (
    <ul className="grid grid-cols-3 gap-10 p-12">
      {leagues.map(({ id, logo, name, num }) => (
        <li key={id}>
          <button
            type="button"
            className="flex h-44 w-full items-center gap-4 rounded-4 bg-ground p-4 text-left"
            onClick={() => openLeague(hot.sport.id, id)}
          >
            <NetworkImage src={logo} fallback="record_channel_icon.png" className="size-36 rounded-4" />
            <span className="min-w-0 flex-1">
              <span className="block truncate text-12">{name}</span>
              {!!num && <span className="mt-2 block text-10 text-faint leading-12">今日{num}场</span>}
            </span>
          </button>
        </li>
      ))}
    </ul>
  ) : (
    <EmptyView text="暂无最近访问" showImage={false} height={176} />
  );
