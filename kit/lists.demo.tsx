import { type ReactNode, useState } from 'react';
import { Failure } from '../src/core/Failure';
import { PagedList } from '../src/core/PagedList';
import { type CellProps, GroupedList } from '../src/kit/list/GroupedList';
import { IndexedList } from '../src/kit/list/IndexedList';
import { PagedRows } from '../src/kit/list/PagedRows';
import { RefreshList } from '../src/kit/list/RefreshList';
import { pinyinInitial } from '../src/kit/pinyinInitial';
import { LoadingExpertList } from '../src/kit/state/LoadingExpertList';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time));

/** As much of a page as a phone would show of a list. */
const Screen = ({ children }: { children: ReactNode }) => <div className="h-500 bg-ground">{children}</div>;

const Lines = ({ count, name }: { count: number; name: string }) =>
  Array.from({ length: count }, (_, i) => `${name} ${i + 1}`).map(line => (
    <p key={line} className="border-line border-b bg-white px-16 leading-44">
      {line}
    </p>
  ));

const matches = (from: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ id: from + i, text: `比赛 ${from + i}`, tall: i % 7 === 0 }));

const Day = ({ section: { day } }: { section: { day: string } }) => (
  <p className="bg-ground text-center text-12 leading-28">{day}</p>
);

const Match = ({ row: { text, tall } }: CellProps<ReturnType<typeof matches>[number]>) => (
  <p className={`mx-8 mb-8 rounded-8 bg-white px-12 shadow-card ${tall ? 'h-130' : 'h-92'}`}>{text}</p>
);

/** A thousand rows; more can come above them. */
function Matches() {
  const [older, setOlder] = useState(0);
  const sections = Array.from({ length: 10 }, (_, i) => ({
    key: `${i}`,
    day: `第 ${i + 1} 天`,
    rows: i ? matches(i * 100, 100) : matches(-older, 100 + older),
  }));
  return (
    <>
      <Screen>
        <RefreshList onRefresh={() => wait(1000)}>
          <GroupedList sections={sections} header={Day} cell={Match} />
        </RefreshList>
      </Screen>
      <KitButton text="new rows above" onTap={() => setOlder(older + 28)} />
    </>
  );
}

const Plan = ({ row: { id } }: CellProps<{ id: number }>) => (
  <p className="border-line border-b bg-white px-16 leading-44">方案 {id}</p>
);

/** Every third question fails. */
function Plans() {
  const [plans] = useState(() => {
    let asked = 0;
    return new PagedList(async page => {
      await wait(500);
      if (++asked % 3 === 0) return new Failure();
      return { rows: matches(page * 15 - 14, page < 3 ? 15 : 5), more: page < 3, total: 35 };
    });
  });
  return (
    <Screen>
      <PagedRows list={plans} cell={Plan} empty="暂无相关方案" loadingView={<LoadingExpertList />} />
    </Screen>
  );
}

function Short() {
  const [count, setCount] = useState(0);
  return (
    <Screen>
      <RefreshList
        onRefresh={async () => {
          await wait(1000);
          setCount(count + 1);
        }}
        above={<p className="shrink-0 bg-brand px-16 text-white leading-80">只在下面刷新</p>}
      >
        <Lines count={2} name={`第${count}次刷新`} />
      </RefreshList>
    </Screen>
  );
}

const leagues =
  '英超 西甲 德甲 意甲 法甲 中超 亚冠 欧冠 欧联 荷甲 葡超 俄超 日职联 韩K联 澳超 美职联 巴甲 阿甲 墨超 沙特联 土超 比甲 瑞典超 挪超 丹麦超 芬超 苏超 瑞士超 奥甲 希腊超 波兰超 捷甲 克罗甲 罗甲 塞超 乌超 以超 埃及超 南非超 智利甲 哥伦甲 秘鲁甲 厄瓜甲 泰超 越南联 马来超 卡塔尔联 伊朗超 重庆联 K联赛 国际足联女子世界杯预选赛'.split(
    ' ',
  );
const letters = [...new Set(leagues.map(pinyinInitial))]
  .sort()
  .map(indexTag => ({ indexTag, names: leagues.filter(name => pinyinInitial(name) === indexTag) }));

export default {
  GroupedList: Matches,

  PagedRows: Plans,

  'RefreshList, short': Short,

  'RefreshList, clamping': () => (
    <Screen>
      <RefreshList onRefresh={() => wait(1000)} clamping headerClass="bg-ground">
        <Lines count={20} name="不动的内容" />
      </RefreshList>
    </Screen>
  ),

  IndexedList: () => (
    <Screen>
      <IndexedList
        groups={letters}
        renderGroup={({ indexTag, names }) => (
          <div className="pr-28 pl-12">
            <h3 className="pt-12 pb-8">{indexTag}</h3>
            <div className="grid grid-cols-3 gap-10">
              {names.map(name => (
                <span key={name} className="truncate rounded-4 border border-[#cccccc] bg-white px-6 leading-32">
                  {name}
                </span>
              ))}
            </div>
          </div>
        )}
      />
    </Screen>
  ),
} satisfies Samples;
