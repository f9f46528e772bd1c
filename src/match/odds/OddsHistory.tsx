/*
 * Draws a table of how a company's odds moved: a head row that stays in place and a scrolling list
 * with one row for each step. The sport decides whether there is a column for icons, and the play
 * type gives the heads and what stands in the middle. Steps keep the order in which they arrive;
 * nothing is sorted here.
 */
import { observer } from 'mobx-react-lite';
import { formatedString, readTimeOrNull } from '../../core/DateFormatUtils';
import type { Loaded } from '../../core/Loaded';
import { AssetImage } from '../../kit/AssetImage';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { OddsPrice } from '../../matches/odds/OddsPrice';
import { byPlace } from '../../matches/odds/OddsValueEntity';
import type { MatchOddsDetailEntity } from './MatchOddsEntity';
import type { OddsPlay, OddsSport } from './OddsSport';

interface Props {
  sport: OddsSport;
  play: OddsPlay;
  history: Loaded<readonly MatchOddsDetailEntity[]>;
}

/**
 * The head and each step are grids of their own, so they line up only by sharing this template.
 * The cells must agree with it in number: five with marksEarly, four without.
 */
const columnsOf = ({ marksEarly }: OddsSport) =>
  `grid items-center text-center text-12 ${marksEarly ? 'grid-cols-[2fr_2fr_2fr_1fr_3fr]' : 'grid-cols-[2fr_2fr_2fr_3fr]'}`;

/** The changes of a company's odds, the latest first. */
export const OddsHistory = observer(({ sport, play, history }: Props) => (
  <div className="flex min-w-0 flex-1 flex-col">
    <p className={`${columnsOf(sport)} h-40 shrink-0 text-sub`}>
      {[...play.heads, ...(sport.marksEarly ? [''] : []), '时间'].map((head, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
        <span key={i}>{head}</span>
      ))}
    </p>
    <LoadingWidget load={history}>
      {steps => (
        <div className="min-h-0 flex-1 overflow-y-auto overscroll-none pb-[calc(50px+env(safe-area-inset-bottom))]">
          {steps.map((step, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the steps only follow each other
            <Step key={i} step={step} play={play} sport={sport} />
          ))}
        </div>
      )}
    </LoadingWidget>
  </div>
));

function Step({ step, play, sport }: { step: MatchOddsDetailEntity; play: OddsPlay; sport: OddsSport }) {
  const { first, middle, last } = byPlace(step.data);
  // While closed, both outer cells show a dash instead of a price.
  const isClosed = step.closed === '封';
  const time = readTimeOrNull(step.updateTime);
  // The line wins over 封, and 封 over a price. A closed 亚指 step in football still shows its line,
  // but a closed 让分 step in basketball shows 封. A line of the kind 'own' isn't shown here.
  const hasLine = play.line === 'middle' && (!isClosed || sport.showsClosedLine);
  // The label 赛前 is 14 high and hangs from the top edge, so the cells move down by the same 14.
  return (
    <div className={`${columnsOf(sport)} relative h-44 border-line border-b-[0.5px] ${step.beginFlag ? 'pt-14' : ''}`}>
      {step.beginFlag && (
        <span className="-translate-x-1/2 absolute top-0 left-1/2 h-14 w-36 rounded-b-4 bg-brand text-10 text-white leading-14">
          赛前
        </span>
      )}
      <span>{isClosed ? '-' : <OddsPrice value={first} />}</span>
      <span>{hasLine ? step.line : isClosed ? '封' : <OddsPrice value={middle} />}</span>
      <span>{isClosed ? '-' : <OddsPrice value={last} />}</span>
      {sport.marksEarly && (
        <span className="flex justify-center">
          {step.beginFlag && <AssetImage name="odds_match_begin.png" width={14} height={14} />}
        </span>
      )}
      <span className="text-faint">{time ? formatedString(time, 'MM/dd HH:mm') : step.updateTime}</span>
    </div>
  );
}
