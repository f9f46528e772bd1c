import { AssetImage } from '../AssetImage';
import { TabBar, type TabBarProps } from '../tabs/TabBar';

interface Props extends Pick<TabBarProps, 'labels' | 'index' | 'onIndex' | 'swipe' | 'tabClass'> {
  /** What the button at the end of the tabs is called, which opens all channels. */
  name: string;
  onOpen: () => void;
}

/** The tabs of the user's channels, and the way to look after them. */
export const ChannelBar = ({ name, onOpen, ...tabs }: Props) => (
  <div className="flex h-40 shrink-0 border-line border-b-[0.5px]">
    <TabBar {...tabs} layout="scroll" className="h-40 min-w-0 flex-1 text-16" />
    <button
      type="button"
      aria-label={name}
      className="grid w-46 shrink-0 place-items-center shadow-[-4px_0_6px_#0f499f0f]"
      onClick={onOpen}
    >
      <AssetImage name="my_channel.png" width={20} />
    </button>
  </div>
);
