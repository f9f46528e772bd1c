/*
 * Draws one match with the picks made in it, for an expert's plan or for a stage of a plan form.
 * It takes the match's own plays out of the model and derives one status from them, which decides
 * both the stamp and whether the plays count as settled. Only a plan gets the league line, the
 * rankings and the stamp; a stage shows jcMatchNo beside the teams instead.
 */
import { formatedString } from '../../core/DateFormatUtils';
import { AssetImage } from '../../kit/AssetImage';
import { Pairing } from '../../kit/Pairing';
import { openMatch } from '../../sport/openMatch';
import { sports } from '../../sport/Sport';
import type { PlanMatchBriesEntity } from '../PlanMatchBriesEntity';
import type { PlanItemModel } from './PlanItemModel';
import { PlayPicks } from './PlayPicks';

interface Props {
  match: PlanMatchBriesEntity;
  model: PlanItemModel;
}

/** The stamps by the result of a match's picks. */
const stamps: Readonly<Record<number, readonly [image: string, text: string]>> = {
  1: ['hong', '红'],
  2: ['hei', '黑'],
  3: ['quxiao', '取消'],
  4: ['zou', '走'],
};
/**
 * A cancelled match still has a stamp, but its plays don't count as settled.
 */
const cancelled = 3;

/** What was picked in one match of a plan or stage. */
export function PlanPicksView({ match, model }: Props) {
  const plays = model.itemShow?.filter(({ matchId }) => matchId === match.matchId) ?? [];
  // The first play speaks for the whole match, and the model's status is used only when there are
  // no plays. A null becomes 0, which has no stamp. So 2 gives the stamp 黑 and settled plays, 3
  // gives 取消 and unsettled ones, and 0 gives neither.
  const status = (plays.length ? plays[0]!.status : model.status) ?? 0;
  const stamp = stamps[status];
  const isPlan = model.type === 'viewpoint';
  return (
    <article className={`relative rounded-10 bg-ground px-16 ${isPlan ? 'mx-16 my-5 py-10' : 'pb-12'}`}>
      {isPlan && <LeagueLine match={match} />}
      <Teams match={match} isPlan={isPlan} stamped={isPlan && !!stamp} />
      <div className={`mt-10 space-y-10 ${isPlan ? 'mb-10' : ''}`}>
        {plays.map(play => (
          <PlayPicks key={play.playType} play={play} model={model} settled={!!stamp && status !== cancelled} />
        ))}
      </div>
      {isPlan && stamp && (
        <AssetImage
          name={`plan_${stamp[0]}.png`}
          alt={stamp[1]}
          width={36}
          className="pointer-events-none absolute top-32 right-32"
        />
      )}
    </article>
  );
}

const isBasketball = ({ sportsId }: PlanMatchBriesEntity) => sportsId === 2;

function LeagueLine({ match }: { match: PlanMatchBriesEntity }) {
  const time = match.matchTimeDate && formatedString(match.matchTimeDate, 'MM/dd HH:mm');
  // Trimmed so that a text of mere blanks draws nothing.
  const weather = match.weatherCn?.trim();
  return (
    <p className="mb-10 flex justify-center gap-8 border-line border-b-[0.5px] pb-10 text-12 text-sub">
      <span className="min-w-0 truncate">
        [{isBasketball(match) ? '篮' : '足'}]{'\u2000'}
        {[match.leagueName, match.rounds, time].map(part => part ?? '').join(' ')}
      </span>
      {weather && <span className="ml-auto shrink-0">{weather}</span>}
    </p>
  );
}

interface TeamsProps {
  match: PlanMatchBriesEntity;
  isPlan: boolean;
  /** Whether there is a stamp, below whose edge the names have the whole line. */
  stamped: boolean;
}

function Teams({ match, isPlan, stamped }: TeamsProps) {
  // Names, scores and rankings are all read from these two sides, so they can't get out of step
  // whichever team stands left.
  const [left, right] = match.sides(isBasketball(match));
  // Compared with null because 0 is a score: a football match that has begun shows 0 : 0. Before
  // it begins it shows vs even if scores are there, whereas basketball needs only the two scores.
  const hasScore = left.score !== null && right.score !== null && (isBasketball(match) || match.isMatchStart);
  const ranking = (text: string | null) =>
    isPlan && text && <small className="shrink-0 font-normal text-12 text-faint">[{text}]</small>;
  // A tap does nothing for a sport that isn't in the list of sports.
  const open = () => sports.some(({ id }) => id === match.sportsId) && openMatch(match.sportsId, match.matchId);
  return (
    <button
      type="button"
      className={`touch-40 flex w-full items-center gap-4 font-medium text-16 leading-24 ${stamped ? 'pt-15' : ''}`}
      onClick={open}
    >
      {/* What both ends have to spare is the same, so that the teams stand in the middle. */}
      <span className="flex-1 whitespace-nowrap text-left font-normal text-12 text-faint">
        {!isPlan && match.jcMatchNo}
      </span>
      {ranking(left.ranking)}
      <Pairing
        names={[left.name ?? '', right.name ?? '']}
        middle={hasScore ? `${left.score} : ${right.score}` : 'vs'}
        className="gap-x-6"
      />
      {ranking(right.ranking)}
      <span className="flex-1" />
    </button>
  );
}
