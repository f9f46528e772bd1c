import { AssetImage } from '../../kit/AssetImage';
import { RoundedButton } from '../../kit/RoundedButton';
import { WheelPicker } from '../../kit/sheet/WheelPicker';

interface Props {
  title: string;
  items: readonly string[];
  index: number;
  onIndex: (index: number) => void;
}

/** Shows the item chosen, and lets the user choose another one. */
export function ChoiceButton({ title, items, index, onIndex }: Props) {
  async function choose() {
    const chosen = await WheelPicker.show(items, index, title);
    if (chosen !== undefined) onIndex(chosen);
  }
  return (
    <RoundedButton className="h-24 gap-2 border-[0.5px] border-sub/50 px-8 text-12 text-sub" onTap={choose}>
      {items[index]}
      <AssetImage name="down_arrow.png" width={8} height={6} />
    </RoundedButton>
  );
}
