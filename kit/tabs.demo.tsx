import { useState } from 'react';
import { GroupedList } from '../src/widgets/list/GroupedList';
import { RefreshList } from '../src/widgets/list/RefreshList';
import { Pager } from '../src/widgets/tabs/Pager';
import { TabBar } from '../src/widgets/tabs/TabBar';
import { useSwipe } from '../src/widgets/tabs/useSwipe';
import type { Samples } from './KitPage';

const titles = ['关注', '全部', '进行中', '赛程', '赛果'];

const List = ({ name }: { name: string }) => (
  <RefreshList onRefresh={() => new Promise(resolve => setTimeout(resolve, 1000))}>
    <GroupedList
      sections={[{ key: name, rows: Array.from({ length: 200 }, (_, id) => ({ id })) }]}
      renderRow={({ id }) => (
        <p className="mx-8 mt-8 h-92 rounded-8 bg-white px-12 shadow-card">
          {name} {id}
        </p>
      )}
    />
  </RefreshList>
);

function Tabs() {
  const [index, setIndex] = useState(1);
  const swipe = useSwipe();
  return (
    <div className="flex h-500 flex-col bg-ground">
      <TabBar className="h-40 bg-white text-16" labels={titles} index={index} onIndex={setIndex} swipe={swipe} />
      <Pager index={index} onIndex={setIndex} swipe={swipe}>
        {titles.map(title => (
          <List key={title} name={title} />
        ))}
      </Pager>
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

export default { 'TabBar and Pager': Tabs, 'TabBar layouts': Bars } satisfies Samples;
