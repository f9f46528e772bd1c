import type { Loaded } from '../../core/Loaded';
import { isPlayed } from './BbDetailHeadInfoEntity';
import type { BbMatchDetailEntity } from './BbMatchDetailEntity';
import type { MatchDetailController } from './MatchDetailController';

/** Whether more is to be told of a basketball match: as long as its head changes, and once more when that says that it is over. */
export const canChange = ({ sport, head }: MatchDetailController, detail: Loaded<BbMatchDetailEntity | null>) =>
  sport.isOpen(head.value) || isPlayed(detail.value?.statusId ?? null);
