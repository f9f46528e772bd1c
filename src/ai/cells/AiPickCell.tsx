/*
 * Draws one card for a single match: its line, the teams one above the other with their scores,
 * the figure of the model, and a last row. That row holds the options when the match is open to
 * the user, and the lock otherwise. The code of the model is handed down, because both the figure
 * and the last row depend on it.
 */
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { openMatch } from '../../sport/openMatch';
import type { AiMatchEntity } from '../AiMatchEntity';
import { AiTag } from '../AiTag';
import { AiLock } from './AiLock';
import { AiMatchLine } from './AiMatchLine';
import { Team } from './AiMatchTeams';
import { AiOptions } from './AiOptions';
import { AiVerdict } from './AiVerdict';
import type { CellLook } from './CellLook';

/** What a model says about a match. */
export function AiPickCell({ match, code, className = '', onTap }: CellLook & { match: AiMatchEntity }) {
  const { homeScore90, guestScore90, matchId } = match;
  // Only an isOpen of 1 shows the options; null or 0 leads to the lock, and a known aiResult does
  // not change that.
  return (
    <Card className={`relative pt-12 pl-12 ${className}`}>
      {/* A badge in the corner needs its room. */}
      <AiMatchLine match={match} className={match.aiResult ? 'pr-84' : 'pr-12'} />
      <div className="mt-10 mb-8 flex items-center">
        <button type="button" className="flex w-12/19 flex-col gap-6 pr-24" onClick={() => openMatch(1, matchId)}>
          <Row logo={match.homeLogo} name={match.homeName} ranking={match.homeRanking} score={homeScore90} />
          <Row logo={match.guestLogo} name={match.guestName} ranking={match.guestRanking} score={guestScore90} />
        </button>
        <AiVerdict match={match} code={code} />
      </div>
      <hr className="mr-12 border-line border-t-[0.5px]" />
      {match.isOpen === 1 ? (
        <OpenRow match={match} code={code} onTap={onTap} />
      ) : (
        <AiLock piece={match} code={code} onTap={onTap} />
      )}
      {match.aiResult && <AiTag text={match.aiResult} />}
    </Card>
  );
}

/**
 * Takes the score out and passes the rest to Team. The score keeps a minimum width even when it is
 * null, so the names above and below end at the same place for short scores.
 */
const Row = ({ score, ...team }: Parameters<typeof Team>[0] & { score: number | null }) => (
  <span className="flex w-full items-center text-14">
    <Team {...team} />
    <span className="min-w-22 shrink-0 pl-6 text-right font-medium text-sub">{score}</span>
  </span>
);

/** The options. A tap leads to what they are taken from, if the model tells that. */
function OpenRow({ match, code, onTap }: { match: AiMatchEntity; code: string; onTap: (() => void) | undefined }) {
  // This model shows its content above the options and has no page to lead to from here, so the
  // row is no button and onTap is not called.
  if (code === 'jx') {
    return (
      <div className="flex min-h-40 flex-col justify-center gap-4 py-6 pr-12 font-medium text-14">
        <p className="text-brand">{match.content}</p>
        <AiOptions options={match.aiOption} />
      </div>
    );
  }
  // Tells the listener first, then opens the page. The id in the route is the matchId, not the id
  // of the piece, and the code goes along as args so that the page knows the model.
  const open = () => {
    onTap?.();
    void pages.push('/pick/ai/detail', { args: code, params: { id: String(match.matchId) } });
  };
  return (
    <button
      type="button"
      className="flex min-h-40 w-full items-center gap-2 py-6 pr-12 font-medium text-14"
      onClick={open}
    >
      <AiOptions options={match.aiOption} />
      <span className="ml-auto shrink-0 font-normal text-12 text-faint">详情</span>
      <AssetImage name="arrow_right_36.png" width={12} />
    </button>
  );
}
