import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { toInt } from '../../core/text';
import { Card } from '../../kit/Card';
import type { BbMatchDetailEntity } from '../detail/BbMatchDetailEntity';
import { MoreToggle } from '../parts/MoreToggle';
import { StatRow } from '../parts/StatRow';
import { sideColors } from '../parts/sideColors';
import { LqLineupController } from './LqLineupController';
import { SideLogo } from './SideLogo';

const heights = { closed: 313, row: 42, rest: 108 };

const count = (text: string | null) => Math.max(0, toInt(text) ?? 0);

/** What both teams have done, statistic by statistic. Closed, it shows the first ones. */
export const TeamComparison = observer(({ detail }: { detail: BbMatchDetailEntity }) => {
  const lineup = useFound(LqLineupController);
  const { showMore } = lineup;
  const rows = detail.appMatchItems!;
  return (
    <Card className="mx-8 mt-8">
      <div
        className="flex flex-col px-12 pt-12 pb-4 transition-[height] duration-200"
        style={{ height: showMore ? heights.row * rows.length + heights.rest : heights.closed }}
      >
        <p className="flex h-40 shrink-0 items-center gap-8 font-medium">
          <SideLogo side="guest" className="size-32" />
          <span className="share-line flex-1 gap-8 *:truncate">
            <span>{detail.awayTeamName}</span>
            <span>{detail.homeTeamName}</span>
          </span>
          <SideLogo side="home" className="size-32" />
        </p>
        <div className="min-h-0 flex-1 overflow-hidden">
          {rows.map(({ name, away, awayVis, home, homeVis }, i) => (
            <StatRow
              // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have one name
              key={i}
              name={name ?? ''}
              left={{ text: awayVis, value: count(away), color: sideColors.guest.deep }}
              right={{ text: homeVis, value: count(home), color: sideColors.home.deep }}
              className="h-42 justify-end gap-2"
            />
          ))}
        </div>
        <MoreToggle isOpen={showMore} onTap={() => lineup.toggleMore()} />
      </div>
    </Card>
  );
});
