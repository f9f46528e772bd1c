import { toInt } from '../../core/text';
import type { LqListEntity } from '../LqListEntity';

const quarters = ['One', 'Two', 'Three', 'Four'] as const;

/** Whether the score counts: the match is played, over, or was abandoned. */
export const hasScore = ({ statusId }: LqListEntity) =>
  statusId !== null && ((statusId >= 2 && statusId <= 10) || statusId === 14);

/** The points of one side in the four quarters and the overtime; empty texts for those that are not known. */
export function periodScores({ appMatchScore: board, needPeriod, periodCount }: LqListEntity, side: 'home' | 'away') {
  const periods = needPeriod ?? 0;
  const overtime = (periodCount ?? 0) < periods;
  const regular = overtime ? periods - 1 : periods;
  const scores = quarters.map((quarter, i) => (i < regular ? board?.[`${side}${quarter}`] : null));
  return [...scores, overtime ? board?.[`${side}Ot`] : null].map(score => score ?? '');
}

/** Which side is ahead; neither at equal scores. */
export function leader({ homeScore, awayScore }: LqListEntity) {
  const lead = (toInt(homeScore) ?? 0) - (toInt(awayScore) ?? 0);
  return lead > 0 ? 'home' : lead < 0 ? 'away' : null;
}
