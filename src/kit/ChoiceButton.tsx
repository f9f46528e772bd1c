import { AssetImage } from './AssetImage';
import { RoundedButton } from './RoundedButton';
import { WheelPicker } from './sheet/WheelPicker';

interface Props {
  /** Of the wheel, such as 选择赛季. */
  title: string;
  items: readonly string[];
  index: number;
  /** Gets the choice, also when it is the same again. */
  onIndex: (index: number) => void;
  /** Runs on the tap, before the wheel opens. */
  onOpen?: () => void;
  /** Its size and border. */
  className?: string;
}

/** Shows the item chosen, such as a season, and lets the user turn a wheel to another. Without items there is nothing to choose. */
export function ChoiceButton({ title, items, index, onIndex, onOpen, className = 'h-24 border-sub/50 px-8' }: Props) {
  if (!items.length) return null;
  async function choose() {
    onOpen?.();
    const chosen = await WheelPicker.show(items, index, title);
    if (chosen !== undefined) onIndex(chosen);
  }
  return (
    <RoundedButton className={`gap-2 border-[0.5px] text-12 text-sub ${className}`} onTap={choose}>
      {items[index]}
      <AssetImage name="down_arrow.png" width={8} height={6} />
    </RoundedButton>
  );
}
