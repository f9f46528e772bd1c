import { addDays } from 'date-fns';
import { useState } from 'react';
import { ToastUtils } from '../src/core/ToastUtils';
import { AssetImage } from '../src/kit/AssetImage';
import { ChannelBar } from '../src/kit/channels/ChannelBar';
import { type CellProps, GroupedList } from '../src/kit/list/GroupedList';
import { RefreshList } from '../src/kit/list/RefreshList';
import { BoxedDateTabBar } from '../src/kit/tabs/BoxedDateTabBar';
import { DateTabBar } from '../src/kit/tabs/DateTabBar';
import { NestedTabs } from '../src/kit/tabs/NestedTabs';
import { Pager } from '../src/kit/tabs/Pager';
import { PictureTabs } from '../src/kit/tabs/PictureTabs';
import { PillSwitch } from '../src/kit/tabs/PillSwitch';
import { PillTabBar } from '../src/kit/tabs/PillTabBar';
import { SegmentedSelector } from '../src/kit/tabs/SegmentedSelector';
import { SegmentTabBar } from '../src/kit/tabs/SegmentTabBar';
import { TabBar } from '../src/kit/tabs/TabBar';
import { TabbedCard } from '../src/kit/tabs/TabbedCard';
import { useTabs } from '../src/kit/tabs/useTabs';
import { sports } from '../src/sport/Sport';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const titles = ['关注', '全部', '进行中', '赛程', '赛果'];

const Row = ({ row: { id, name } }: CellProps<{ id: number; name: string }>) => (
  <p className="mx-8 mt-8 h-92 rounded-8 bg-white px-12 shadow-card">
    {name} {id}
  </p>
);

const List = ({ name }: { name: string }) => (
  <RefreshList onRefresh={() => new Promise(resolve => setTimeout(resolve, 1000))}>
    <GroupedList sections={[{ key: name, rows: Array.from({ length: 200 }, (_, id) => ({ id, name })) }]} cell={Row} />
  </RefreshList>
);

function Tabs() {
  const tabs = useTabs(1);
  return (
    <div className="flex h-500 flex-col bg-ground">
      <TabBar className="h-40 bg-white text-16" labels={titles} {...tabs} />
      <Pager {...tabs}>
        {titles.map(title => (
          <List key={title} name={title} />
        ))}
      </Pager>
    </div>
  );
}

function Pills() {
  const [index, setIndex] = useState(0);
  return (
    <div className="flex flex-col items-center gap-16 *:first:self-stretch">
      <PillTabBar labels={['文字直播', '重要统计', '技术统计']} index={index} onIndex={setIndex} />
      <PillSwitch labels={['上场', '本场']} index={index % 2} onIndex={setIndex} />
      <PictureTabs tabs={sports} index={index % 2} onIndex={setIndex} />
    </div>
  );
}

function Folding() {
  const tabs = useTabs();
  return (
    <div className="flex h-600 flex-col bg-ground">
      <NestedTabs
        {...tabs}
        bar={<p className="h-44 bg-ink text-center text-white fold-in leading-44">阿森纳 2:1 切尔西</p>}
        header={
          <div className="h-200 bg-ink px-16 pt-60 text-white">
            <p className="fold-out pb-16">英超 第27轮</p>
            <KitButton text="视频直播" onTap={() => {}} />
          </div>
        }
        tabs={<TabBar className="h-40 bg-white text-16" labels={titles} {...tabs} />}
      >
        {titles.map(title => (
          <List key={title} name={title} />
        ))}
      </NestedTabs>
    </div>
  );
}

function Bars() {
  const [index, setIndex] = useState(0);
  const many = ['推荐', '足球', '篮球', '五大联赛', '中超', '欧洲冠军联赛', '亚冠', '世预赛', '转会', '视频'];
  return (
    <>
      <TabBar layout="around" labels={titles} index={index} onIndex={setIndex} />
      <TabBar layout="scroll" tabClass="px-12" labels={many} index={index} onIndex={setIndex} />
      <TabBar labels={titles.slice(0, 3)} index={index} onIndex={setIndex} selectedClass="font-semibold text-brand" />
    </>
  );
}

const week = Array.from({ length: 7 }, (_, i) => addDays(new Date(), i - 2));

function Days() {
  const [index, setIndex] = useState(2);
  return (
    <div className="bg-ground pb-12">
      <div className="bg-white">
        <DateTabBar dates={week} index={index} onIndex={setIndex} />
      </div>
      <BoxedDateTabBar dates={week} index={index} onIndex={setIndex} />
      <BoxedDateTabBar
        dates={week}
        index={index}
        onIndex={setIndex}
        boxClass="mx-8 mt-12 bg-linear-to-b from-[#092546] to-[#071226]"
        selectedFill="bg-linear-to-b from-[#f6fdff] to-[#b1ecff]"
        selectedColor="text-[#030c1a]"
        marker={<AssetImage name="ai_all_hit.png" height={31} className="absolute top-0 right-0" alt="全中" />}
        markedIndexes={[1, 4]}
      />
    </div>
  );
}

function Selectors() {
  const [index, setIndex] = useState(0);
  return (
    <div className="flex flex-col gap-12 py-12">
      <SegmentedSelector items={['胜平负', '让球', '总进球', '比分']} index={index} onChanged={setIndex} />
      <SegmentedSelector
        items={['国际赛事', '欧洲赛事', '美洲赛事', '亚洲赛事', '大洋洲', '非洲']}
        index={index}
        onChanged={setIndex}
        flexible
        className="justify-between"
      />
    </div>
  );
}

function Channels() {
  const names = ['头条', '推荐', '英超', '西甲', '德甲', '意甲', '法甲', '中超', '欧冠'];
  return <ChannelBar labels={names} {...useTabs()} name="全部频道" onOpen={() => ToastUtils.show('全部频道')} />;
}

export default {
  'PillTabBar, PillSwitch and PictureTabs': Pills,
  'TabBar and Pager': Tabs,
  'TabBar layouts': Bars,
  NestedTabs: Folding,
  ChannelBar: Channels,
  'DateTabBar, BoxedDateTabBar': Days,

  SegmentTabBar: () => (
    <div className="flex flex-col gap-12 bg-[#dfe6f1] py-12">
      <SegmentTabBar labels={['欧指', '亚指', '大小球', '角球']} />
      <SegmentTabBar labels={['球队对比', '场均对比']} selectedClass="font-semibold text-brand" />
      <SegmentTabBar labels={['只有一个']} />
      <SegmentTabBar
        labels={['英格兰超级联赛', '西甲', '德国甲级联赛', '意甲', '法国甲级联赛', '中超']}
        labelClass="px-10"
        initialIndex={2}
        needEnd={false}
        keepSize={false}
        scrollable
      />
    </div>
  ),

  TabbedCard: () => (
    <div className="bg-[#dfe6f1] py-12">
      <TabbedCard
        tabs={['阿森纳', '沃尔夫斯堡足球俱乐部']}
        pages={[
          <p key="home" className="p-12">
            主队近六场保持不败，中场核心复出。
          </p>,
          <p key="guest" className="p-12">
            客队三名后卫停赛。
          </p>,
        ]}
      />
    </div>
  ),

  SegmentedSelector: Selectors,
} satisfies Samples;
