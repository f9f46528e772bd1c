import { rewriteTime } from '../../../core/DateFormatUtils';
import { usePage } from '../../../core/PageStackView';
import { AssetImage } from '../../../kit/AssetImage';
import { NetworkImage } from '../../../kit/NetworkImage';
import { DraggableSheet } from '../../../kit/sheet/DraggableSheet';

interface Team {
  name: string | null;
  logo: string | null;
}

/** A match between the two teams, in the order in which the sheet names them. */
export interface Game {
  time: string | null;
  /** What each of them has scored; nothing is said of a match that has none. */
  scores: readonly [home: string | null, away: string | null];
  /** Whether the first team played at home. */
  isHome: boolean;
  onTap: (() => void) | undefined;
}

interface Props {
  teams: readonly [Team, Team];
  title: string;
  /** How they stand, and what led to it. */
  score: string;
  notes?: readonly string[];
  games: readonly Game[];
  placeholder: string;
}

/** Two teams of whom one goes on, with all matches between them. */
export function GamesSheet({ teams: [home, away], title, score, notes = [], games, placeholder }: Props) {
  const page = usePage();
  return (
    <DraggableSheet title={title || `${home.name}-${away.name}`}>
      <div className="overflow-y-auto p-16">
        <button type="button" aria-label="关闭" className="touch-40 mb-20 block" onClick={() => page.close()}>
          <AssetImage name="bottomsheet_close.png" width={24} height={24} />
        </button>
        <div className="mb-18 flex items-start justify-center">
          <TeamHead team={home} placeholder={placeholder} />
          <div className="text-center text-10 text-sub">
            <p className="text-12">{title}</p>
            <p className="font-bold text-20 text-ink">{score}</p>
            {notes.map(note => (
              <p key={note}>{note}</p>
            ))}
          </div>
          <TeamHead team={away} placeholder={placeholder} />
        </div>
        <div className="flex flex-col gap-8 px-14">
          {games.map((game, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a match is its place
            <GameRow key={i} {...game} />
          ))}
        </div>
      </div>
    </DraggableSheet>
  );
}

const TeamHead = ({ team: { name, logo }, placeholder }: { team: Team; placeholder: string }) => (
  <div className="flex min-w-0 flex-1 flex-col items-center gap-4">
    <NetworkImage src={logo} fallback={placeholder} className="size-48 rounded-full object-contain" />
    <span className="line-clamp-2 text-balance text-center">{name}</span>
  </div>
);

const GameRow = ({ time, scores: [home, away], isHome, onTap }: Game) => (
  <button
    type="button"
    className="relative grid h-50 w-full grid-cols-3 items-center rounded-4 bg-[#f5f7fa] text-12"
    onClick={onTap}
  >
    <Points score={home} isHome={isHome} />
    {rewriteTime(time, 'MM月dd日 HH:mm')}
    <Points score={away} isHome={!isHome} />
    <AssetImage name="bottomsheet_arrow_right.png" width={6} height={10} className="absolute right-12" />
  </button>
);

/** The mark of who played at home has its room on either side, so that the scores stand below each other. */
const Points = ({ score, isHome }: { score: string | null; isHome: boolean }) => (
  <span className="flex items-baseline justify-center gap-2 text-10 text-sub">
    {score !== null && (
      <>
        <b className="text-20 text-ink">{score}</b>
        <span className="w-20 text-left">{isHome && '(主)'}</span>
      </>
    )}
  </span>
);
