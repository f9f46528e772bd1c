import { hasValue } from '../../core/text';
import type { ZqListEntity } from '../ZqListEntity';

/** A score as text; nothing unless both sides have one. */
const score = (home: number | null, guest: number | null) => (home == null || guest == null ? '' : `${home}-${guest}`);

export const halfText = (match: ZqListEntity) => {
  const half = score(match.homeScoreHalf, match.guestScoreHalf);
  return half && `半:${half}`;
};

export const cornerText = (match: ZqListEntity) => {
  const corners = score(match.homeCorner, match.guestCorner);
  return corners && `角:${corners}`;
};

/** The line below the match: how extra time ended, or the neutral ground. */
export function noteText(match: ZqListEntity) {
  const extraTime = match.status === '7' && score(match.homeScoreOt, match.guestScoreOt);
  if (extraTime) {
    const normal = score(match.homeScore90, match.guestScore90);
    const penalties = score(match.homeScorePk, match.guestScorePk);
    return [normal && `90分钟[${normal}]`, `120分钟[${extraTime}]`, penalties && `点球[${penalties}]`, winner(match)]
      .filter(Boolean)
      .join('  ');
  }
  if (match.neutrality !== 1) return '';
  return hasValue(match.locationCn) ? `中立场：${match.locationCn}` : '中立场';
}

function winner(match: ZqListEntity) {
  const home = match.homeScoreOt! + (match.homeScorePk ?? 0);
  const guest = match.guestScoreOt! + (match.guestScorePk ?? 0);
  const name = home > guest ? match.homeName : match.guestName;
  return home !== guest && name && `${name}胜出`;
}
