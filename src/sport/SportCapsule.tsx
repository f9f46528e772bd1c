import { AssetImage } from '../kit/AssetImage';
import { TabBar } from '../kit/tabs/TabBar';
import { sports } from './Sport';

interface Props {
  /** Counts from 0, football. */
  index: number;
  onIndex: (index: number) => void;
}

/** Floats over the end of a page and chooses the sport. */
export const SportCapsule = ({ index, onIndex }: Props) => (
  <TabBar
    labels={sports.map(sport => (
      <span key={sport.key} className="flex items-center gap-2">
        {sport.index === index && <AssetImage name={`top_${sport.key}.png`} width={16} />}
        {sport.name}
      </span>
    ))}
    index={index}
    onIndex={onIndex}
    className="-translate-x-1/2 absolute! bottom-33 left-1/2 h-34 w-132 rounded-full border-[0.5px] border-brand/40 bg-white text-12 shadow-[0_4px_4px_#e0402d1a]"
    tabClass="touch-40 z-1"
    selectedClass="font-medium text-white"
    unselectedClass="text-brand"
    indicator={<div className="h-full rounded-full bg-linear-to-b from-[#f54d4f] to-[#f53c6a]" />}
  />
);
