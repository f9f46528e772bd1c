import { Loaded } from '../../core/Loaded';
import type { BbMatchDetailEntity } from './BbMatchDetailEntity';
import { LqDetailApi } from './LqDetailApi';

/** The text and the figures of a basketball match. They stay when the server has nothing to say for once. */
export function lqDetailOf(matchId: () => number) {
  const detail: Loaded<BbMatchDetailEntity | null> = new Loaded(
    async how => (await LqDetailApi.lqMatchDetail(matchId(), how)) ?? detail.value,
  );
  return detail;
}
