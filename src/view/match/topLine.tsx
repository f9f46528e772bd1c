import type { MatchListController } from '../../controller/match/list/MatchListController';
import { pages } from '../../core/pages';
import type { LqListEntity } from '../../entity/match/LqListEntity';
import type { ZqListEntity } from '../../entity/match/ZqListEntity';
import { cssColor } from '../../utils/color';
import { DateFormatUtils } from '../../utils/DateFormatUtils';
import { Utils } from '../../utils/Utils';
import { MatchBadge } from './MatchBadge';

interface Props {
  match: ZqListEntity | LqListEntity;
  list: MatchListController;
  round?: string | null;
  /** Whether the user wants to see the lottery number. */
  numberShown: boolean;
  /** Whether the status tells a running minute. */
  running: boolean;
  /** Each leads to a tab of the match. */
  badges: readonly { text: string; color: string; tab: string }[];
}

/** The first line of a cell: what match it is, how far it has gone, and what there is to read about it. */
export const topLine = ({ match, list, round, numberShown, running, badges }: Props) => (
  <div className="grid h-24 grid-cols-[1fr_auto_1fr] items-center gap-x-4">
    <div className="flex gap-5 overflow-hidden whitespace-nowrap">
      {match.leagueName && (
        <span className="min-w-34 truncate" style={{ color: cssColor(match.leagueColor) }}>
          {match.leagueName}
        </span>
      )}
      {round && <span>第{round}轮</span>}
      <span>{kickOff(match)}</span>
      {numberShown && <span className="truncate">{list.getTicketName(match)}</span>}
    </div>
    <div className="text-center" style={{ color: cssColor(match.color) }}>
      {match.show !== '未' && match.show}
      {running && match.show && <span className="animate-blink">'</span>}
    </div>
    <div className="flex justify-end gap-6">
      {badges.map(({ text, color, tab }) => (
        <MatchBadge key={tab} text={text} color={color} onTap={() => openMatch(match, list, 'bspd_djdcbs', tab)} />
      ))}
    </div>
  </div>
);

export const intelligence = { text: '情报', color: '#e97e00', tab: '情报' };
export const plans = (count: number) => ({ text: `方案${Utils.numLimit(count)}`, color: '#4c84f7', tab: '方案' });

export function openMatch({ id }: Props['match'], { tab }: MatchListController, event = 'bspdlq', tabName?: string) {
  Utils.onEvent(event, { [event]: 0 });
  void pages.push(tab.sport.detailRoute, { args: id, ...(tabName && { params: { tabName } }) });
}

/** The time of day, or nothing for a match without a readable one. */
function kickOff({ matchTime }: Props['match']) {
  try {
    return DateFormatUtils.formatDateString(matchTime ?? '', 'HH:mm');
  } catch {
    return '';
  }
}
