import { type ReactNode, useState } from 'react';
import { GroupedList } from '../src/widgets/list/GroupedList';
import { RefreshList } from '../src/widgets/list/RefreshList';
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

function Feed() {
  const [rows, setRows] = useState(15);
  const [loads, setLoads] = useState(0);
  return (
    <Screen>
      <RefreshList
        onRefresh={async () => {
          await wait(1000);
          setRows(15);
        }}
        more={rows < 45}
        onLoad={async () => {
          await wait(500);
          setLoads(loads + 1);
          if (loads === 1) throw new Error('the second load fails');
          setRows(rows + 15);
        }}
      >
        <Lines count={rows} name="动态" />
      </RefreshList>
    </Screen>
  );
}

const matches = (from: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ id: from + i, text: `比赛 ${from + i}`, tall: i % 7 === 0 }));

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
          <GroupedList
            sections={sections}
            renderHeader={({ day }) => <p className="bg-ground text-center text-12 leading-28">{day}</p>}
            renderRow={({ text, tall }) => (
              <p className={`mx-8 mb-8 rounded-8 bg-white px-12 shadow-card ${tall ? 'h-130' : 'h-92'}`}>{text}</p>
            )}
          />
        </RefreshList>
      </Screen>
      <KitButton text="new rows above" onTap={() => setOlder(older + 28)} />
    </>
  );
}

export default {
  GroupedList: Matches,

  'RefreshList, load more': Feed,

  'RefreshList, short': () => (
    <Screen>
      <RefreshList onRefresh={() => wait(1000)} above={<div className="h-80 shrink-0 bg-brand" />}>
        <Lines count={2} name="短列表" />
      </RefreshList>
    </Screen>
  ),

  'RefreshList, clamping': () => (
    <Screen>
      <RefreshList onRefresh={() => wait(1000)} clamping headerClass="bg-ground">
        <Lines count={20} name="不动的内容" />
      </RefreshList>
    </Screen>
  ),
} satisfies Samples;
