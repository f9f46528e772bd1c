import type { ZqMatchStandingRowEntity } from './ZqMatchStandingEntity';

const heads = ['已赛', '胜/平/负', '进/失', '净', '积分', '排名'];

const colors: Readonly<Record<number, string>> = { 1: 'text-brand', 2: 'text-[#2766d6]' };

/** On a narrow phone the numbers move together for the name. */
const line =
  'grid grid-cols-[minmax(84px,1fr)_minmax(28px,40px)_minmax(48px,68px)_minmax(36px,50px)_repeat(3,minmax(28px,34px))] py-8 text-center text-12';

/** The places of a league or cup. */
export const StandingTable = ({ rows }: { rows: readonly ZqMatchStandingRowEntity[] }) => (
  <div>
    <p className={line}>
      <span className="text-left">球队</span>
      {heads.map(head => (
        <span key={head}>{head}</span>
      ))}
    </p>
    {rows.map((row, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a place may be shared
      <p key={i} className={`${line} font-din ${colors[row.tag ?? 0] ?? ''}`}>
        <span className="truncate text-left font-sans">{row.teamName}</span>
        <span>{row.totalCount}</span>
        <span>{[row.winCount, row.drawCount, row.loseCount].join('/')}</span>
        <span>{[row.getScore, row.loseScore].join('/')}</span>
        <span>{row.goalDifference}</span>
        <span>{row.integral}</span>
        <span>{row.rank}</span>
      </p>
    ))}
    {!rows.length && <p className="py-20 text-center text-12 text-faint">暂无数据</p>}
  </div>
);
