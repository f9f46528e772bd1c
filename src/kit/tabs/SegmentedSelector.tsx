import { RoundedButton } from '../RoundedButton';
import { useCentered } from './useCentered';

interface Props {
  /** One without a text isn't shown, and keeps its place. */
  items: readonly (string | null)[];
  /** Of the selected item. */
  index: number;
  onChanged: (index: number) => void;
  /** Red and white chips as wide as their texts, which scroll, in place of buttons of one size. */
  flexible?: boolean;
  /** The size of a button. */
  itemClass?: string;
  /** The colours of the selected button, and of the others. */
  selectedClass?: string;
  otherClass?: string;
  /** How the items lie in the row. */
  className?: string;
}

/** A row of small buttons for choosing one of a few options. */
export const SegmentedSelector = ({
  items,
  index,
  onChanged,
  flexible = false,
  itemClass = flexible ? 'px-14 py-2 text-14' : 'h-24 w-56 text-14',
  selectedClass = flexible ? 'bg-brand text-white' : 'bg-[#feecec] text-brand',
  otherClass = 'bg-white text-faint',
  className = 'justify-around',
}: Props) => (
  <div
    ref={useCentered<HTMLDivElement>(index, flexible)}
    className={`relative flex items-center ${flexible ? 'hide-bar overflow-x-auto overscroll-x-contain motion-safe:scroll-smooth *:shrink-0' : ''} ${className}`}
  >
    {items.map(
      (item, i) =>
        item !== null && (
          <RoundedButton
            // biome-ignore lint/suspicious/noArrayIndexKey: an item is its place
            key={i}
            className={`${itemClass} ${i === index ? selectedClass : otherClass}`}
            pressed={i === index}
            onTap={() => onChanged(i)}
          >
            {item}
          </RoundedButton>
        ),
    )}
  </div>
);
