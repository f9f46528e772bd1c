import { ZqScheduleMatchEntity } from '../schedule/ZqScheduleMatchEntity';

const kinds = ['Score90', 'ScoreOt', 'ScorePk'] as const;

/**
 * How a tie of two legs stands, as if it were one match at the home of who began there. Each kind of score is added for
 * itself, from the legs that are over.
 */
export function aggregateOf([first, second]: readonly ZqScheduleMatchEntity[]) {
  const add = (own: number | null | undefined, other: number | null | undefined) =>
    own == null && other == null ? null : (own ?? 0) + (other ?? 0);
  const [one, two] = [first, second].map(leg => (leg?.isFinished ? leg : undefined));
  const scores = kinds.flatMap(kind => [
    [`home${kind}`, add(one?.[`home${kind}`], two?.[`guest${kind}`])],
    [`guest${kind}`, add(one?.[`guest${kind}`], two?.[`home${kind}`])],
  ]);
  const { homeId, homeName, homeLogo, guestId, guestName, guestLogo } = first ?? {};
  const teams = { homeId, homeName, homeLogo, guestId, guestName, guestLogo };
  return new ZqScheduleMatchEntity({ ...teams, ...Object.fromEntries(scores), status: second?.status });
}
