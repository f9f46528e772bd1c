import { observer } from 'mobx-react-lite';
import { SideScroller } from '../../kit/SideScroller';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { SideLabel } from '../parts/SideLabel';
import type { AnalysisSport } from './AnalysisSport';
import { MatchFilters } from './MatchFilters';
import { MatchTable } from './MatchTable';
import type { ListedMatch, PastMatches } from './PastMatches';

interface Props<Past extends ListedMatch> {
  sport: AnalysisSport<Past>;
  list: PastMatches<Past>;
}

/** The past matches of a team, or the meetings of both, with what they add up to. */
export const PastMatchesView = observer(<Past extends ListedMatch>({ sport, list }: Props<Past>) => {
  const { kind, rows } = list;
  return (
    <div className="pb-12">
      {kind !== 'vs' && <SideLabel side={kind} logoClass="size-21" className="mb-10" />}
      <MatchFilters sport={sport} list={list} />
      {rows.length ? (
        <SideScroller className="-mr-12 mt-12">
          <div className="pr-12">
            {FeatureSwitches.matchDetailOdds && <Summary sport={sport} list={list} />}
            <MatchTable rows={rows} columns={sport.columns(list)} />
          </div>
        </SideScroller>
      ) : (
        <p className="py-50 text-center text-sub">暂无近期记录</p>
      )}
    </div>
  );
});

const Summary = observer(<Past extends ListedMatch>({ sport, list }: Props<Past>) => (
  <div className="mb-10 flex items-center gap-14 whitespace-nowrap text-10">
    <p className="w-40 rounded-2 border-[0.5px] border-hollow text-center leading-20">
      <span className="block bg-hollow">{list.kind === 'vs' ? sport.meetings : '近'}</span>
      <span className="text-12">{list.rows.length}场</span>
    </p>
    {sport.figures(list).map(({ label, value, note }) => (
      <p key={note} className="text-faint">
        <span className="block text-12 text-black/50">
          {label} <b className={`font-din font-medium text-brand ${label ? '' : 'text-16'}`}>{value}</b>
        </span>
        {note}
      </p>
    ))}
  </div>
));
