import { AssetImage } from '../../kit/AssetImage';
import { NetworkImage } from '../../kit/NetworkImage';
import { onEvent } from '../../platform/analytics';
import { openMatch } from '../../sport/openMatch';
import { football } from '../../sport/Sport';
import type { NewsMatchEntity } from './NewsMatchEntity';

const open = ({ id }: NewsMatchEntity) => openMatch(football.id, id);

/** The matches that everybody talks about: a single one as wide as the page, several to be swiped. */
export function HotMatchStrip({ matches }: { matches: readonly NewsMatchEntity[] }) {
  const [match, ...others] = matches;
  if (!match) return null;
  if (!others.length) return <SingleMatch match={match} />;
  return (
    <ul className="hide-bar flex h-98 gap-8 overflow-x-auto overscroll-x-none px-8">
      {matches.map((match, i) => (
        <li key={match.id} className="shrink-0">
          <MatchCard
            match={match}
            onTap={() => {
              onEvent('zxpdrmbs', { zxpdrmbs: i });
              open(match);
            }}
          />
        </li>
      ))}
    </ul>
  );
}

const frame = 'overflow-clip rounded-8 border border-brand/10 bg-white';

const Playing = () => <AssetImage name="icon_match_playing.png" width={10} height={10} />;

const Ranking = ({ place }: { place: string | null }) =>
  place && <span className="shrink-0 text-10 text-faint">[{place}]</span>;

const MatchCard = ({ match, onTap }: { match: NewsMatchEntity; onTap: () => void }) => {
  const { isPlaying, matchNo, leagueName, matchTime } = match;
  return (
    <button type="button" className={`flex h-full w-170 flex-col text-left ${frame}`} onClick={onTap}>
      <span className="flex h-26 w-full items-center justify-between gap-4 bg-brand/10 px-10 text-11">
        <span className="truncate">
          {matchNo && `${matchNo} `}
          {leagueName}
        </span>
        <span className={`flex max-w-64 shrink-0 items-center gap-4 ${isPlaying ? 'text-brand' : 'text-sub'}`}>
          <span className="truncate">{matchTime}</span>
          {isPlaying && <Playing />}
        </span>
      </span>
      <Team
        logo={match.homeLogo}
        name={match.homeName}
        place={match.homeRanking}
        score={match.homeScore}
        className="mt-10"
      />
      <Team
        logo={match.guestLogo}
        name={match.guestName}
        place={match.guestRanking}
        score={match.guestScore}
        className="mt-8"
      />
    </button>
  );
};

interface TeamProps {
  logo: string | null;
  name: string | null;
  place: string | null;
  score: string | null;
  className: string;
}

const Team = ({ logo, name, place, score, className }: TeamProps) => (
  <span className={`flex h-22 w-full items-center px-10 ${className}`}>
    <NetworkImage src={logo} fallback="zq_placeholder.png" className="size-22 rounded-full" />
    <span className="ml-8 max-w-90 truncate text-14">{name}</span>
    <span className="ml-4 shrink-0">
      <Ranking place={place} />
    </span>
    <span className="ml-auto pl-4 font-medium text-11">{score ?? '-'}</span>
  </span>
);

const SingleMatch = ({ match }: { match: NewsMatchEntity }) => (
  <button
    type="button"
    className={`mx-8 flex h-98 w-[calc(100%-16px)] items-center justify-center px-20 ${frame}`}
    onClick={() => open(match)}
  >
    <SingleTeam logo={match.homeLogo} name={match.homeName} place={match.homeRanking} />
    <SingleStatus match={match} />
    <SingleTeam logo={match.guestLogo} name={match.guestName} place={match.guestRanking} />
  </button>
);

const SingleTeam = ({ logo, name, place }: Pick<TeamProps, 'logo' | 'name' | 'place'>) => (
  <span className="flex min-w-0 flex-1 flex-col items-center gap-8">
    <NetworkImage src={logo} fallback="zq_placeholder.png" className="size-40" />
    <span className="flex max-w-full items-center gap-4 text-15">
      <span className="truncate">{name}</span>
      <Ranking place={place} />
    </span>
  </span>
);

/** When it begins; from then on how it stands. */
const SingleStatus = ({ match }: { match: NewsMatchEntity }) => {
  const { hasBegun, isPlaying, homeScore, guestScore, matchTime } = match;
  const hasScore = isPlaying || (hasBegun && homeScore !== null);
  return (
    <span className="flex max-w-140 shrink-0 flex-col px-8 items-center gap-8 whitespace-nowrap text-12 text-faint">
      <span className="max-w-full truncate">{match.leagueName}</span>
      <span className="text-18 text-ink leading-none">
        {hasScore ? (
          <b className="font-medium">{`${homeScore ?? '-'} : ${guestScore ?? '-'}`}</b>
        ) : (
          match.getMatchDateDesc
        )}
      </span>
      <span className={`flex items-center gap-4 ${isPlaying ? 'text-brand' : ''}`}>
        {hasBegun ? matchTime : '未开赛'}
        {isPlaying && <Playing />}
      </span>
    </span>
  );
};
