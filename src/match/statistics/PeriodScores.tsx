import { toInt } from '../../core/text';
import { Card } from '../../kit/Card';
import { SideScroller } from '../../kit/SideScroller';
import { statuses } from '../detail/BbDetailHeadInfoEntity';
import type { BbMatchDetailEntity, LqPeriodScore } from '../detail/BbMatchDetailEntity';
import { SectionTitle } from '../parts/SectionTitle';
import { periodColumns } from './periodColumns';

const cell = 'h-30 truncate leading-30';
const rule = 'pointer-events-none absolute inset-x-0 border-line border-t-[0.5px]';

/** The points of both sides in each period and in all, and while they play, their time-outs and fouls. */
export function PeriodScores({ detail }: { detail: BbMatchDetailEntity }) {
  const { awayTeamName, homeTeamName, appMatchScore: board, statusId, periodCount } = detail;
  const total = { name: '总分', awayScore: toInt(board?.awayScore), homeScore: toInt(board?.homeScore) };
  return (
    <Card className="mx-8 mt-8 px-12 pb-12">
      <SectionTitle icon="match_stat_bars.png" title="每节比分" />
      <div className="relative flex text-12">
        <i className={`${rule} top-30`} />
        <i className={`${rule} top-60`} />
        <div className="w-100 shrink-0">
          <p className={`${cell} text-11 text-sub`}>球队</p>
          <p className={cell}>{awayTeamName}</p>
          <p className={cell}>{homeTeamName}</p>
        </div>
        <SideScroller className="min-w-0 flex-1 [--cut-color:white]">
          {periodColumns(detail).map((period, i) => (
            <Points
              // biome-ignore lint/suspicious/noArrayIndexKey: a period is its place
              key={i}
              period={period}
              className={`grow-0! first:ml-auto last:mr-auto ${periodCount === 2 ? 'w-1/2' : 'w-2/9'}`}
            />
          ))}
        </SideScroller>
        <Points period={total} className="w-50" />
      </div>
      {(statusId ?? 0) < statuses.finished && (
        <div className="mt-12 grid grid-cols-2 gap-12 text-center text-12 *:flex *:h-60 *:flex-col *:justify-evenly *:rounded-4 *:border-[0.5px]">
          <div className="border-[#fccfca] bg-[#fff6f5]">
            <p>剩余暂停 {board?.awayTimeOut}</p>
            <p>本节犯规 {board?.awayFoul}</p>
          </div>
          <div className="border-[#cce0ff] bg-[#f2f6fc]">
            <p>剩余暂停 {board?.homeTimeOut}</p>
            <p>本节犯规 {board?.homeFoul}</p>
          </div>
        </div>
      )}
    </Card>
  );
}

function Points({ period, className }: { period: LqPeriodScore; className: string }) {
  const { name, awayScore, homeScore } = period;
  const lead = (awayScore ?? 0) - (homeScore ?? 0);
  return (
    <div className={`shrink-0 text-center ${className}`}>
      <p className={`${cell} text-11 text-sub`}>{name}</p>
      <p className={`${cell} ${lead < 0 ? 'text-faint' : ''}`}>{awayScore ?? '-'}</p>
      <p className={`${cell} ${lead > 0 ? 'text-faint' : ''}`}>{homeScore ?? '-'}</p>
    </div>
  );
}
