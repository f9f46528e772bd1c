import { RoundedButton } from '../RoundedButton';

interface Props {
  items: readonly string[];
  /** Of the selected item. */
  index: number;
  onChanged: (index: number) => void;
  /** Red and white chips as wide as their texts, which scroll, in place of buttons of one size. */
  flexible?: boolean;
  /** The colours of the selected button. */
  selectedClass?: string;
  /** How the items lie in the row. */
  className?: string;
}

/** A row of small buttons for choosing one of a few options. */
export function SegmentedSelector({
  items,
  index,
  onChanged,
  flexible = false,
  selectedClass = 'bg-[#feecec] text-brand',
  className = 'justify-around',
}: Props) {
  const size = flexible ? 'shrink-0 px-14 py-2' : 'h-24 w-56';
  const selected = flexible ? 'bg-brand text-white' : selectedClass;
  return (
    <div className={`flex items-center ${flexible ? 'hide-bar overflow-x-auto' : ''} ${className}`}>
      {items.map((item, i) => (
        <RoundedButton
          key={item}
          className={`text-14 ${size} ${i === index ? selected : 'bg-white text-faint'}`}
          pressed={i === index}
          onTap={() => onChanged(i)}
        >
          {item}
        </RoundedButton>
      ))}
    </div>
  );
}
