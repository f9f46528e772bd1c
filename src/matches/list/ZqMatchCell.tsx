import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext } from 'react';
import { container } from '../../core/Container';
import { hasValue } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import type { CellProps } from '../../kit/list/GroupedList';
import { AppConfig } from '../../resources/AppConfig';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { ZqConfig } from '../settings/ZqConfig';
import { footballLists } from '../sports/footballLists';
import type { MajorEventEntity, ZqListEntity } from '../ZqListEntity';
import { ZqMatchEventIcon } from '../ZqMatchEventIcons';
import { FollowStar } from './FollowStar';
import { LiveMarker } from './LiveMarker';
import { listOdds, zqPlays } from './listOdds';
import { intelligence, ListContext, matchCard, plans } from './matchCard';
import { nameWidth } from './nameWidth';
import { OddsLine } from './OddsLine';
import { cornerText, halfText, noteText } from './zqMatchTexts';

interface PartProps {
  match: ZqListEntity;
  config: ZqConfig;
}

/** A football match in a list. What the user has switched off, or the server doesn't tell, is left out. */
export const ZqMatchCell = observer(({ row: match, last }: CellProps<ZqListEntity>) => {
  const list = useContext(ListContext);
  const config = container.find('MatchSettingsService').zqConfig;
  const hasEvents = !!match.majorEventList?.length;
  const note = noteText(match);
  return matchCard({
    match,
    list,
    last,
    teams: [match.homeName, match.guestName],
    round: match.rounds,
    status: match.show === '未' ? null : match.show,
    running: match.status === '2' || match.status === '4',
    numberShown: config.lotteryNoShown === 1,
    badges: badges({ match, config }),
    children: (
      <>
        {mainLine({ match, config })}
        {hasEvents && events({ match, config })}
        {bottomLine({ match, config }, hasEvents)}
        {note && (
          <p className="mt-9 -mb-9 overflow-hidden text-ellipsis whitespace-pre border-line border-t-[0.5px] text-center text-brand leading-26">
            {note}
          </p>
        )}
      </>
    ),
  });
});

// The parts are plain functions rather than components, which a list of a thousand matches would pay for.

function badges({ match, config }: PartProps) {
  const shown = [];
  if (match.intelligence === 1) shown.push(intelligence);
  if (match.lineup === 1) shown.push({ text: '首发', color: '#e0402d', tab: '阵容' });
  if (match.planCnt && config.planCountShown === 1) shown.push(plans(match.planCnt));
  return shown;
}

function mainLine({ match, config }: PartProps) {
  const [home, guest] = scoreColors(match);
  const started = match.homeScore90 !== null;
  const star = <FollowStar id={match.id} sport={footballLists} size={16} />;
  const live = match.video === 1 && <LiveMarker liveLogos={match.liveLogos} />;
  return (
    <div className="mt-4 flex h-36 items-center gap-5">
      {half({ match, config }, 'home', star, 20)}
      {scoreBox(started ? match.homeScore90 : 'V', home)}
      {scoreBox(started ? match.guestScore90 : 'S', guest)}
      {half({ match, config }, 'guest', live, live ? (hasValue(match.liveLogos) ? 34 : 22) : 0)}
    </div>
  );
}

/** From the edge of the card to the score: what stands at the edge, the red and yellow cards, the ranking, the name. */
function half({ match, config }: PartProps, team: 'home' | 'guest', edge: ReactNode, edgeWidth: number) {
  const isHome = team === 'home';
  const name = match[`${team}Name`];
  const ranking = config.teamPositionShown === 1 && match[`${team}Ranking`];
  const cards = [
    { color: 'yellow', count: match[`${team}Yellow`] },
    { color: 'red', count: match[`${team}Red`] },
  ].filter(({ count }) => count && config.cardsShown === 1);
  const beside = edgeWidth + 15 * cards.length + (ranking ? 11 + 6 * ranking.length : 0);
  return (
    <div className={`flex min-w-0 flex-1 items-center gap-4 ${isHome ? 'text-right' : 'flex-row-reverse justify-end'}`}>
      {edge}
      {cards.map(({ color, count }) => (
        <span key={color} className="relative shrink-0 text-10 text-white leading-14">
          <AssetImage
            name={`${color}_card_${isHome ? 'left' : 'right'}.png`}
            width={11}
            height={14}
            className="absolute inset-0"
          />
          <span className="relative block w-11 text-center">{count}</span>
        </span>
      ))}
      {ranking && <span className="shrink-0 text-faint">[{ranking}]</span>}
      <span
        className="wrap-break-word line-clamp-2 text-balance font-medium text-14 text-ink leading-17"
        style={{ maxWidth: nameWidth(name, (Math.min(innerWidth, 480) - 95) / 2 - beside) }}
      >
        {name}
      </span>
    </div>
  );
}

const scoreBox = (score: number | string | null, color: string) => (
  <span className={`h-29 w-20 shrink-0 rounded-4 bg-[#f7f7f7] text-center font-din text-14 leading-29 ${color}`}>
    {score}
  </span>
);

const hasBegun = (status: string | null) => /^[2-6]$/.test(status ?? '');

/** The colours of both scores: the leading side's is strong. */
function scoreColors({ status, homeScore90, guestScore90 }: ZqListEntity) {
  if (!hasBegun(status) && (homeScore90 === null || guestScore90 === null)) {
    return ['text-faint', 'text-faint'] as const;
  }
  const lead = (homeScore90 ?? 0) - (guestScore90 ?? 0);
  const color = (behind: boolean) => (behind ? 'text-[#fa9f9f]' : 'text-brand');
  return [color(lead < 0), color(lead > 0)] as const;
}

function events({ match, config }: PartProps) {
  const side = (isHome: number) => match.majorEventList!.filter(event => event.isHome === isHome);
  return (
    <div className="mt-4 grid grid-cols-[minmax(0,1fr)_57px_minmax(0,1fr)] text-10 text-faint">
      <div className="border-hollow border-r">
        {side(1).map((event, i) => eventLine(event, i, 'flex-row-reverse -mr-4'))}
      </div>
      <div className="text-center text-11 text-sub">
        <p>{halfText(match)}</p>
        {config.cornersShown !== 0 && <p>{cornerText(match)}</p>}
      </div>
      <div className="border-hollow border-l">{side(0).map((event, i) => eventLine(event, i, '-ml-4'))}</div>
    </div>
  );
}

const eventLine = ({ kind, name, time }: MajorEventEntity, key: number, direction: string) => (
  <div key={key} className={`flex h-13 items-center gap-4 ${direction}`}>
    <i className="mx-2 size-4 shrink-0 rounded-full bg-hollow" />
    <span className="mx-2 shrink-0">
      <ZqMatchEventIcon type={kind} size={8} />
    </span>
    <span className="shrink-0">{time ?? ' '}'</span>
    <span className="truncate">{name}</span>
  </div>
);

function bottomLine({ match, config }: PartProps, hasEvents: boolean) {
  if (match.status === '1' && AppConfig.current.showOdds && FeatureSwitches.matchListOdds) {
    const { oddsCompany: company, oddsTypes: types, liveOdds } = config;
    const odds =
      config.oddsShown === 1 ? listOdds(match.oddsList, zqPlays, { company, types, live: liveOdds !== 0 }) : [];
    return (
      <div className="h-15">
        <OddsLine odds={odds} />
      </div>
    );
  }
  if (hasEvents) return null;
  const texts = [halfText(match), config.cornersShown !== 0 && cornerText(match)];
  return <p className="h-15 whitespace-pre text-center">{texts.filter(Boolean).join('  ')}</p>;
}
