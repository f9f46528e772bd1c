import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { container } from '../../core/Container';
import type { CellProps } from '../../kit/list/GroupedList';
import { AppConfig } from '../../resources/AppConfig';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { ZqConfig } from '../settings/ZqConfig';
import type { MajorEventEntity, ZqListEntity } from '../ZqListEntity';
import { ZqMatchEventIcon } from '../ZqMatchEventIcons';
import { listOdds, zqPlays } from './listOdds';
import { intelligence, ListContext, matchCard, plans } from './matchCard';
import { OddsLine } from './OddsLine';
import { teamsLine } from './teamsLine';
import { cornerText, halfText, noteOf } from './zqMatchTexts';

interface PartProps {
  match: ZqListEntity;
  config: ZqConfig;
}

/** A football match in a list. What the user has switched off, or the server doesn't tell, is left out. */
export const ZqMatchCell = observer(({ row: match, last }: CellProps<ZqListEntity>) => {
  const list = useContext(ListContext);
  const config = container.find('MatchSettingsService').zqConfig;
  const hasEvents = !!match.majorEventList?.length;
  const [note, name, verb] = noteOf(match);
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
        {teamsLine(match, config)}
        {hasEvents && events({ match, config })}
        {bottomLine({ match, config }, hasEvents)}
        {note && (
          <p className="mt-9 -mb-9 flex justify-center whitespace-pre border-line border-t-[0.5px] text-brand leading-26">
            {note}
            {/* Cut short, it still ends at the word behind it: `truncate` would leave a hole there. */}
            <span className="line-clamp-1 whitespace-normal break-all text-right">{name}</span>
            {verb}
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
