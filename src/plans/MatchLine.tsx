import { formatedString } from '../core/DateFormatUtils';
import { Pairing } from '../kit/Pairing';
import { sportOf } from '../sport/Sport';

interface Props {
  sportsId: number | null;
  kickOff: Date | null;
  league: string | null;
  names: readonly [string, string];
  middle: string;
  className?: string;
}

/** When and where who plays whom, on one line. Where it is too long, the league gives way to the teams first. */
export const MatchLine = ({ sportsId, kickOff, league, names, middle, className = '' }: Props) => (
  <div className={`flex items-center gap-5 whitespace-nowrap text-11 text-sub ${className}`}>
    <span className="shrink-0">
      [{sportOf(sportsId).short}] {kickOff && formatedString(kickOff, 'MM/dd HH:mm')}
    </span>
    <i className="h-10 w-1 shrink-0 bg-hollow" />
    <span className="min-w-33 shrink-1000000 truncate">{league ?? '未知联赛'}</span>
    <Pairing names={names} middle={middle} className="gap-x-5" />
  </div>
);
