import { type ReactNode, useState } from 'react';
import { RefreshList } from '../src/widgets/list/RefreshList';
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

export default {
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
