import { AssetImage } from '../kit/AssetImage';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import type { KingCountsEntity } from './KingMatchEntity';

const free = {
  name: '免费次数',
  rules: '1.每场比赛会赠送您2次预测机会。\n2.赠送次数在最后一场比赛预测截止时失效。\n3.比赛取消不退还赠送次数。',
};

const gifted = {
  name: '赠送次数',
  rules: '1.每充值50元自动兑换1次预测机会。\n2.充值兑换次数有效期3个月。\n3.比赛取消退还兑换次数。',
};

interface Props {
  counts: Pick<KingCountsEntity, 'sendCount' | 'saveCount'> | null | undefined;
  /** Stands for a count that is not known. */
  missing: string;
}

/** How many guesses the user has left, each kind with its explanation. */
export const KingCounts = ({ counts, missing }: Props) => (
  <span className="flex gap-10 whitespace-nowrap text-12">
    <Count kind={free} count={counts?.sendCount ?? missing} />
    <Count kind={gifted} count={counts?.saveCount ?? missing} />
  </span>
);

const Count = ({ kind: { name, rules }, count }: { kind: typeof free; count: number | string }) => (
  <button
    type="button"
    aria-label={`${name}：${count}次，${name}说明`}
    className="touch-40 flex items-center gap-2"
    onClick={() => void ConfirmDialog.single(`${name}说明`, { content: rules })}
  >
    {name}：{count}次<AssetImage name="question_mark_border.png" width={12} />
  </button>
);
