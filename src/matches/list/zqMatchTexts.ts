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

/** The line below the match: how extra time ended, or the neutral ground. Its second part gives way where room is short. */
export function noteOf(match: ZqListEntity): readonly string[] {
  const extraTime = match.status === '7' && score(match.homeScoreOt, match.guestScoreOt);
  if (extraTime) {
    const normal = score(match.homeScore90, match.guestScore90);
    const penalties = score(match.homeScorePk, match.guestScorePk);
    const scores = [normal && `90分钟[${normal}]`, `120分钟[${extraTime}]`, penalties && `点球[${penalties}]`];
    const told = scores.filter(Boolean).join('  ');
    const winner = winnerOf(match);
    return winner ? [`${told}  `, winner, '胜出'] : [told];
  }
  if (match.neutrality !== 1) return [];
  return match.locationCn ? ['中立场：', match.locationCn] : ['中立场'];
}

/** Where there are penalties, they alone decide: before them, a second leg need not have been level. */
function winnerOf({ homeScoreOt, guestScoreOt, homeScorePk, guestScorePk, homeName, guestName }: ZqListEntity) {
  const lead = (homeScorePk ?? 0) - (guestScorePk ?? 0) || homeScoreOt! - guestScoreOt!;
  return lead && (lead > 0 ? homeName : guestName);
}
