import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../../kit/AssetImage';
import { WheelPicker } from '../../../kit/sheet/WheelPicker';
import { onEvent } from '../../../platform/analytics';
import type { ScheduleController } from './ScheduleController';

const eventId = 'sjpd_sc_lcxz';

interface Props {
  schedule: ScheduleController;
  /** Brings a round to the top of the list. */
  onRound: (round: number, slides: boolean) => void;
}

/** Names the round at the top of the schedule, and leads to others. */
export const RoundBar = observer(({ schedule: { layout, index }, onRound }: Props) => {
  const { rounds } = layout.value!;

  /** At the ends it goes back to the start of the round. */
  const step = (by: number) => onRound(Math.max(0, Math.min(index + by, rounds.length - 1)), true);
  async function choose() {
    const names = rounds.map(({ name }) => name);
    const chosen = await WheelPicker.show(names, index, '选择轮次');
    onEvent(eventId, { [eventId]: chosen === undefined ? 0 : 1 });
    onRound(chosen ?? index, false);
  }
  return (
    <div className="flex h-38 shrink-0 items-stretch justify-between bg-white">
      <button type="button" aria-label="上一轮" className="touch-40 px-16" onClick={() => step(-1)}>
        <AssetImage name="arrow_left.png" width={6} height={10} />
      </button>
      <button
        type="button"
        className="touch-40 flex min-w-0 items-center gap-4 px-16 font-medium text-13 text-brand"
        onClick={choose}
      >
        <span className="truncate">{rounds[index]?.name}</span>
        <AssetImage name="down_arrow.png" width={8} height={6} />
      </button>
      <button type="button" aria-label="下一轮" className="touch-40 px-16" onClick={() => step(1)}>
        <AssetImage name="arrow_right.png" width={6} height={10} />
      </button>
    </div>
  );
});
