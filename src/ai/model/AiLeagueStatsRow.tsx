import type { Loaded } from '../../core/Loaded';
import { AssetImage } from '../../kit/AssetImage';
import { doJump } from '../../kit/jump';
import type { AiHitRateEntity, AiInfoGroupEntity } from './AiStatistics';
import { LeagueRateSheet } from './LeagueRateSheet';

interface Props {
  groups: readonly AiInfoGroupEntity[];
  /** By league. */
  rates: Loaded<readonly AiHitRateEntity[]>;
}

/** The server's mark of the line that opens the rates by league. */
const byLeague = '/ai/league';

/** The record of a model. A tap on a line tells more. */
export const AiLeagueStatsRow = ({ groups, rates }: Props) => (
  <div className="flex w-full flex-col gap-6 rounded-8 bg-white/10 px-12 py-8 backdrop-blur-[20px]">
    {groups.map((group, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
      <Line key={i} group={group} rates={rates} />
    ))}
  </div>
);

function Line({ group: { name, list, path }, rates }: { group: AiInfoGroupEntity; rates: Props['rates'] }) {
  const follow = () => {
    if (path !== byLeague) doJump(path!);
    else if (rates.value?.length) void LeagueRateSheet.show(rates.value);
  };
  const chip = path === byLeague ? 'rounded-4 border-[0.5px] border-white/50 bg-black/15 px-6 leading-15' : '';
  return (
    <button
      type="button"
      disabled={!path}
      className="touch-40 flex h-17 w-full items-center gap-4 whitespace-nowrap text-12 text-[#f9d9d5] leading-16"
      onClick={follow}
    >
      <span className="text-white">{name}：</span>
      {/* What doesn’t fit is left out as a whole. */}
      <span className="flex h-17 min-w-0 flex-wrap gap-4 overflow-clip *:max-w-full *:truncate">
        {list?.map(value => (
          <span key={value} className={chip}>
            {value}
          </span>
        ))}
      </span>
      {path && <AssetImage name="arrow_right_36.png" width={12} tint="white" className="ml-auto" />}
    </button>
  );
}
