import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { container } from '../../core/Container';
import type { CellProps } from '../../kit/list/GroupedList';
import { AppConfig } from '../../resources/AppConfig';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { LqListEntity } from '../LqListEntity';
import type { LqConfig } from '../settings/LqConfig';
import { basketballLists } from '../sports/basketballLists';
import { FollowStar } from './FollowStar';
import { LiveMarker } from './LiveMarker';
import { listOdds, lqPlays } from './listOdds';
import { hasScore, leader, periodScores } from './lqScores';
import { intelligence, ListContext, matchCard, plans } from './matchCard';

interface PartProps {
  match: LqListEntity;
  config: LqConfig;
}

const sides = ['away', 'home'] as const;
type TeamKey = (typeof sides)[number];

/** A basketball match in a list, the guests above. What the server doesn't tell is left out. */
export const LqMatchCell = observer(({ row: match, last }: CellProps<LqListEntity>) => {
  const list = useContext(ListContext);
  const config = container.find('MatchSettingsService').lqConfig;
  const badges = [];
  if (match.intelligence === 1) badges.push(intelligence);
  if (match.planCnt) badges.push(plans(match.planCnt));
  return matchCard({
    match,
    list,
    last,
    teams: [match.awayName, match.homeName],
    status: match.show,
    running: [2, 4, 6, 8, 9].includes(match.statusId ?? 0),
    numberShown: config.lotteryNoShown === 1,
    badges,
    children: (
      <>
        <div className="mt-4 flex min-h-46 items-center gap-8">
          <FollowStar id={match.id} sport={basketballLists} size={18} />
          <div className="flex min-w-0 flex-auto flex-col gap-6">
            {sides.map(side => team({ match, config }, side))}
          </div>
          {match.statusId === 1
            ? preview({ match, config })
            : (match.appMatchScore || hasScore(match)) && scores(match)}
          {match.video === 1 && <LiveMarker liveLogos={match.liveLogos} />}
        </div>
        {hasScore(match) && <p className="mt-4 whitespace-pre text-right">{totals(match)}</p>}
      </>
    ),
  });
});

// The parts are plain functions rather than components, which a list of a thousand matches would pay for.

function team({ match, config }: PartProps, side: TeamKey) {
  const position = match[`${side}Position`];
  return (
    <div key={side} className="flex h-20 items-baseline gap-2">
      <span className="truncate font-medium text-14 text-ink leading-20">{match[`${side}Name`]}</span>
      {config.teamPositionShown === 1 && position && <span className="shrink-0 text-faint">[{position}]</span>}
    </div>
  );
}

/** The points of both sides in each period, and in all. Periods without points give way to long names. */
function scores(match: LqListEntity) {
  const ahead = leader(match);
  return (
    <div className="flex shrink-99999 basis-142 flex-col gap-6 font-din text-13 leading-20">
      {sides.map(side => (
        <div key={side} className="flex text-center">
          {periodScores(match, side).map((score, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a period is its place
            <span key={i} className={score ? 'w-22 shrink-0' : 'min-w-0 basis-22'}>
              {score}
            </span>
          ))}
          <span className={`w-32 shrink-0 text-right text-15 ${side === ahead ? 'text-brand' : 'text-[#fa9f9f]'}`}>
            {hasScore(match) && match[`${side}Score`]}
          </span>
        </div>
      ))}
    </div>
  );
}

/** Before the match: its odds, or how the teams have played of late. */
function preview({ match, config }: PartProps) {
  if (config.oddsShown !== 1 || !AppConfig.current.showOdds || !FeatureSwitches.matchListOdds) {
    return (
      <div className="flex shrink-0 flex-col gap-9">
        {sides.map(side => {
          const record = match[`${side}InfoRecentRecord`];
          return <span key={side}>{record && `近况： ${record}`}</span>;
        })}
      </div>
    );
  }
  const { oddsCompany: company, oddsTypes: types, liveOdds } = config;
  const odds = listOdds(match.oddsList, lqPlays, { company, types, live: liveOdds !== 0 });
  if (!odds.length) return null;
  return (
    <div
      className={`min-w-90 shrink-99999 basis-110 font-din text-12 text-faint ${odds.length === 2 ? 'space-y-9' : 'space-y-2'}`}
    >
      {odds.map(({ play, texts }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a play type may come twice
        <p key={`${play} ${i}`} className="grid grid-cols-3 text-center leading-15">
          {texts.map(({ item, text }) => (
            <span key={item} className={item === 'l' ? 'text-ink' : 'first:text-left last:col-start-3 last:text-right'}>
              {text}
            </span>
          ))}
        </p>
      ))}
    </div>
  );
}

const totals = ({ matchPursueScore: difference, matchScore: total }: LqListEntity) =>
  [difference && `分差 ${difference}`, total && `总分 ${total}`].filter(Boolean).join('  ');
