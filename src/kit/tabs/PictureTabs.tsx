import { AssetImage } from '../AssetImage';
import { TabBar, type TabBarProps } from './TabBar';

interface Props extends Pick<TabBarProps, 'index' | 'onIndex' | 'className'> {
  /** What each picture is called, such as "zq" for "zq_choose.png" and "zq_unchoose.png", and what it says. */
  tabs: readonly { key: string; name: string }[];
}

/** Tabs in the form of pictures, which show by themselves which one is selected. */
export const PictureTabs = ({ tabs, index, ...props }: Props) => (
  <TabBar
    {...props}
    labels={tabs.map(({ key, name }, i) => (
      <AssetImage
        key={key}
        name={`${key}_${i === index ? '' : 'un'}choose.png`}
        alt={name}
        height={44}
        className="min-w-68"
      />
    ))}
    index={index}
    indicator={null}
  />
);
