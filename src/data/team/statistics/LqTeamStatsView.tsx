import { observer } from 'mobx-react-lite';
import { useController } from '../../../core/PageStackView';
import { decimal } from '../../../core/text';
import { useLoad } from '../../../kit/list/useLoad';
import { useVisits } from '../../../kit/list/useVisits';
import { Scroller } from '../../../kit/Scroller';
import { FailedView } from '../../../kit/state/FailedView';
import { fades } from '../../../kit/state/fades';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { ScopeRow } from '../seasons/ScopeRow';
import { SeasonButton } from '../seasons/SeasonButton';
import { useTeam } from '../TeamController';
import { LqTeamStatisticsEntity } from './LqTeamStatisticsEntity';
import { LqTeamStatsController, type StatsCard } from './LqTeamStatsController';

const nothing = new LqTeamStatisticsEntity();

interface Figure {
  label: string;
  value: number | string | null | undefined;
  rank?: string | null | undefined;
}

const rankingOf = ({ teamRank }: LqTeamStatisticsEntity): Figure[] => [
  { label: '排名', value: teamRank?.teamRank },
  { label: '总胜负', value: teamRank?.victoryOrDefeatTotal },
  { label: '主胜/负', value: teamRank?.victoryOrDefeatHome },
  { label: '客胜/负', value: teamRank?.victoryOrDefeatAway },
];

const dataOf = ({ teamData }: LqTeamStatisticsEntity): Figure[] => [
  { label: '得分', value: teamData?.points, rank: teamData?.pointsRank },
  { label: '篮板', value: teamData?.rebounds, rank: teamData?.reboundsRank },
  { label: '助攻', value: teamData?.assists, rank: teamData?.assistsRank },
  { label: '抢断', value: teamData?.steals, rank: teamData?.stealsRank },
  { label: '盖帽', value: teamData?.blocks, rank: teamData?.blocksRank },
  { label: '失误', value: teamData?.turnovers, rank: teamData?.turnoversRank },
  { label: '投篮命中率', value: teamData?.fieldGoalsAccuracy, rank: teamData?.fieldGoalsAccuracyRank },
  { label: '三分命中率', value: teamData?.threePointsAccuracy, rank: teamData?.threePointsAccuracyRank },
];

/** How a basketball team stands and what it reaches in a match, each in any part of a season. */
export const LqTeamStatsView = observer(() => {
  const { id } = useTeam();
  const { seasons, ranking, data } = useController(() => new LqTeamStatsController(id));
  return (
    <Scroller className="flex h-full flex-col bg-[#f7f7f7] pb-50">
      <LoadingWidget load={seasons}>
        {() => (
          <>
            <FigureCard title="球队排名" card={ranking} figuresOf={rankingOf} height={40} />
            <FigureCard title="球队数据" card={data} figuresOf={dataOf} height={54} />
          </>
        )}
      </LoadingWidget>
    </Scroller>
  );
});

interface CardProps {
  title: string;
  card: StatsCard;
  figuresOf: (statistics: LqTeamStatisticsEntity) => readonly Figure[];
  /** Of a figure, with its label and rank. */
  height: number;
}

const write = (value: Figure['value']) => (typeof value === 'number' ? decimal(value) : (value ?? '-'));

const FigureCard = observer(({ title, card: { choice, figures }, figuresOf, height }: CardProps) => {
  const { cardClass } = useTeam().sport;
  useLoad(figures);
  // They count the matches that the header tells of.
  useVisits(figures);
  return (
    <section className={`shrink-0 rounded-8 bg-white p-16 ${cardClass}`}>
      <h2 className="mb-16 font-medium text-16">{title}</h2>
      <ScopeRow choice={choice}>
        <SeasonButton choice={choice} />
      </ScopeRow>
      {figures.phase === 'failed' ? (
        <FailedView onRetry={figures.reload} height={100} />
      ) : (
        <div
          className={`mt-16 grid grid-cols-4 gap-y-16 text-center text-11 text-sub ${fades} ${figures.value ? '' : 'shimmer'}`}
          style={{ gridAutoRows: height }}
          aria-busy={choice.isAhead}
        >
          {figuresOf(figures.value ?? nothing).map(({ label, value, rank }) => (
            <p key={label}>
              <span className="block h-25 font-din text-18 text-ink">
                {figures.value ? write(value) : <span className="mx-auto block h-18 w-36 rounded-4 bg-line" />}
              </span>
              {label}
              {rank != null && <span className="block text-10 text-brand">{rank}</span>}
            </p>
          ))}
        </div>
      )}
    </section>
  );
});
