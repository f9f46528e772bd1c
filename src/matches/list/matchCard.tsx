import { createContext, type ReactNode } from 'react';
import { rewriteTime } from '../../core/DateFormatUtils';
import { numLimit } from '../../core/text';
import { cssColor } from '../../kit/color';
import { onEvent } from '../../platform/analytics';
import { openMatch } from '../../sport/openMatch';
import type { LqListEntity } from '../LqListEntity';
import type { ZqListEntity } from '../ZqListEntity';
import { MatchBadge } from './MatchBadge';
import type { MatchListController } from './MatchListController';

type Match = ZqListEntity | LqListEntity;

/** The list that a cell is part of. */
export const ListContext = createContext<MatchListController>(null!);

interface CardProps {
  match: Match;
  list: MatchListController;
  /** Whether a day header follows, which brings its own space. */
  last: boolean;
  teams: readonly (string | null)[];
  round?: string | null;
  /** How far the match has gone. */
  status: string | null;
  /** Whether the status tells a running minute. */
  running: boolean;
  /** Whether the user wants to see the lottery number. */
  numberShown: boolean;
  /** Each leads to a tab of the match. */
  badges: readonly { text: string; color: string; tab: string }[];
  children: ReactNode;
}

/** A match in a list: what match it is, how far it has gone, what there is to read about it, and `children` below. */
export function matchCard({ match, list, last, teams, round, status, running, badges, ...props }: CardProps) {
  const number = props.numberShown && list.getTicketName(match);
  return (
    <article
      className={`relative mx-8 rounded-8 bg-white px-12 py-9 text-11 text-sub shadow-card ${last && !list.date ? '' : 'mb-8'}`}
    >
      <button
        type="button"
        aria-label={teams.filter(Boolean).join(' ')}
        className="touch-all"
        onClick={() => open(match, list)}
      />
      {/* The status has the middle, unless there is room beside it for a longer text on the left. */}
      <div className="flex h-24 items-center gap-6 whitespace-nowrap">
        <div className="flex min-w-[calc(50%-34px)] gap-5 *:shrink-0">
          {match.leagueName && (
            <span className="shrink! truncate" style={{ color: cssColor(match.leagueColor) }}>
              {match.leagueName}
            </span>
          )}
          {round && <span>第{round}轮</span>}
          <span>{rewriteTime(match.matchTime, 'HH:mm')}</span>
          {number && <span>{number}</span>}
        </div>
        <div className="min-w-max shrink-99999 basis-56 text-center" style={{ color: cssColor(match.color) }}>
          {status}
          {running && status && <span className="animate-blink">'</span>}
        </div>
        <div className="flex shrink-0 grow justify-end gap-6">
          {badges.map(({ text, color, tab }) => (
            <MatchBadge key={tab} text={text} color={color} onTap={() => open(match, list, 'bspd_djdcbs', tab)} />
          ))}
        </div>
      </div>
      {props.children}
    </article>
  );
}

export const intelligence = { text: '情报', color: '#e97e00', tab: '情报' };
export const plans = (count: number) => ({ text: `方案${numLimit(count)}`, color: '#4c84f7', tab: '方案' });

function open({ id }: Match, { tab }: MatchListController, event = 'bspdlq', tabName?: string) {
  onEvent(event, { [event]: 0 });
  openMatch(tab.sport.id, id, tabName ? { tabName } : {});
}
