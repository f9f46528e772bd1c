import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { NetworkImage } from '../../kit/NetworkImage';
import { EmptyView } from '../../kit/state/EmptyView';
import { TabbedCard } from '../../kit/tabs/TabbedCard';
import type { Side } from '../detail/DetailSport';
import { useMatch } from '../detail/MatchDetailController';
import { MoreToggle } from '../parts/MoreToggle';
import { StatRow } from '../parts/StatRow';
import { sideColors } from '../parts/sideColors';
import { type Comparison, compareAverages, compareStandings } from './comparisons';
import type { LqTeamCompareEntity, LqTeamStandingEntity } from './LqTeamCompareEntity';

const shown = 5;
const rowHeight = 42;

/** Where both teams stand, and what they reach on average. */
export const ComparisonCard = observer(({ compare }: { compare: LqTeamCompareEntity }) => {
  const [isOpen, setIsOpen] = useState(false);
  const { homeInfo, awayInfo } = compare.appTeamSimple ?? {};
  const page = (rows: readonly Comparison[]) => (
    <div className="px-12 pb-4">
      <div className="share-line items-center gap-16 pt-16 pb-8">
        <Team side="guest" standing={awayInfo ?? null} />
        <Team side="home" standing={homeInfo ?? null} />
      </div>
      {rows.length ? (
        <div
          className="overflow-hidden transition-[height] duration-300"
          style={{ height: (isOpen ? rows.length : Math.min(shown, rows.length)) * rowHeight }}
        >
          {rows.map(({ label, away, home }) => (
            <StatRow
              key={label}
              name={label}
              left={{ ...away, color: sideColors.guest.deep }}
              right={{ ...home, color: sideColors.home.deep }}
              className="h-42 justify-end gap-2"
              valueClass="font-din text-14"
            />
          ))}
        </div>
      ) : (
        <EmptyView showImage={false} height={60} />
      )}
      {rows.length > shown ? <MoreToggle isOpen={isOpen} onTap={() => setIsOpen(!isOpen)} /> : <div className="h-12" />}
    </div>
  );
  return (
    <div className="mx-8 mt-8">
      <TabbedCard
        tabs={['球队对比', '场均对比']}
        pages={[page(compareStandings(compare)), page(compareAverages(compare))]}
        selectedClass="font-semibold text-brand"
        initialIndex={!compare.hasStandings && compare.hasAverages ? 1 : 0}
      />
    </div>
  );
});

/** A team without a standing has its name from the match. */
const Team = observer(({ side, standing }: { side: Side; standing: LqTeamStandingEntity | null }) => {
  const team = useMatch().teams[side];
  const isRight = side === 'home';
  const records = [standing?.record, standing?.recentRecord];
  return (
    <div className={`flex min-w-0 items-center gap-8 ${isRight ? 'flex-row-reverse text-right' : ''}`}>
      <NetworkImage
        src={standing?.teamLogo ?? team.logo}
        fallback="lq_placeholder.png"
        className="size-32 object-contain"
      />
      <p className="truncate font-medium">
        {standing?.teamName ?? team.name}
        <span className="block truncate font-normal text-11 text-faint">
          {(isRight ? records.reverse() : records).filter(Boolean).join(' ')}
        </span>
      </p>
    </div>
  );
});
