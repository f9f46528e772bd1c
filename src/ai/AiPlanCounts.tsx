/*
 * Turns the expert counts of a match into rows of boxes, one row for each kind of play in a fixed
 * list. The list sets the order and the names, whatever order the match brings its plays in. The
 * number of experts goes down from the match to each box, which measures its own bar against it.
 */
import type { AiMatchEntity } from './AiMatchEntity';
import type { AiCountTypeEntity, AiPlayBeanEntity } from './AiPlayBeanEntity';

const plays = [
  { type: 1001, name: '胜负' },
  { type: 1002, name: '让球' },
];

const box = 'flex h-40 flex-col items-center justify-center rounded-4 bg-ground text-11';

/** How many experts expect each outcome of a match, with and without a handicap. */
export function AiPlanCounts({ match }: { match: AiMatchEntity }) {
  // A missing planTotal counts as 1, so a box with any votes then gets a full bar. A planTotal of
  // 0 stays 0 and leaves the bars empty.
  const rows = plays.flatMap(({ type, name }) => {
    const play = match.planCnt?.playBeans?.find(({ playType }) => playType === type);
    return play ? <PlayRow key={type} name={name} play={play} experts={match.planTotal ?? 1} /> : [];
  });
  // Gives false when neither play is found, so React draws nothing, not even the padding.
  return rows.length > 0 && <div className="flex flex-col gap-8 pb-12">{rows}</div>;
}

const PlayRow = ({ name, play, experts }: { name: string; play: AiPlayBeanEntity; experts: number }) => (
  <div className="flex gap-8">
    <div className={`w-40 shrink-0 ${box}`}>
      <span>{name}</span>
      <span>{play.line || '0'}</span>
    </div>
    {play.changeCnt && (
      <div className="flex min-w-0 flex-1 gap-2">
        {play.changeCnt.values.map((count, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an outcome is its place
          <CountBox key={i} count={count} experts={experts} />
        ))}
      </div>
    )}
  </div>
);

function CountBox({ count, experts }: { count: AiCountTypeEntity | null; experts: number }) {
  const total = count?.total ?? 0;
  // For 3 of 12 experts the share is 0.25 and the bar 25% wide. The cap keeps a total above the
  // number of experts within the box, and the test for 0 avoids a division by it.
  const share = experts ? Math.min(1, total / experts) : 0;
  return (
    <div className={`relative min-w-0 flex-1 overflow-clip ${box}`}>
      <span className={total ? '' : 'text-[#cccccc]'}>{count?.typeName}</span>
      <span style={{ color: count?.color ?? '#cccccc' }}>{total}</span>
      <i
        className="absolute bottom-0 left-0 h-4 rounded-full"
        style={{ width: `${share * 100}%`, background: count?.color }}
      />
    </div>
  );
}
