import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Failure } from '../src/core/Failure';
import { pages } from '../src/core/pages';
import { ToastUtils } from '../src/core/ToastUtils';
import { ChannelEditor } from '../src/kit/channels/ChannelEditor';
import { ChannelSheet, showChannelSheet } from '../src/kit/channels/ChannelSheet';
import { DraggableSheet } from '../src/kit/sheet/DraggableSheet';
import { SortableItems } from '../src/kit/sort/SortableItems';
import { SortHandle } from '../src/kit/sort/SortHandle';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const names = ['头条', '推荐', '英超', '西甲', '德甲', '意甲', '法甲', '中超', '欧冠', 'NBA', 'CBA', '欧洲杯预选赛'];

/** The first two keep their places; holding another one switches editing on. */
function Channels() {
  const [channels, setChannels] = useState(names);
  const [editing, setEditing] = useState(false);
  return (
    <>
      <button type="button" className="h-40 px-16 text-brand" onClick={() => setEditing(!editing)}>
        {editing ? '完成' : '编辑'}
      </button>
      <SortableItems
        items={channels}
        idOf={name => name}
        nameOf={name => name}
        onSort={setChannels}
        isFixed={name => names.indexOf(name) < 2}
        editing={editing}
        onHold={() => setEditing(true)}
        className="grid grid-cols-3 gap-x-13 gap-y-12 px-16 pb-16"
      >
        {name => (
          <button
            type="button"
            className="h-32 w-full truncate rounded-4 bg-[#f5f7fa] px-4"
            onClick={() => ToastUtils.show(name)}
          >
            {name}
          </button>
        )}
      </SortableItems>
    </>
  );
}

function Follows() {
  const [rows, setRows] = useState(Array.from({ length: 20 }, (_, i) => `球队 ${i + 1}`));
  return (
    <SortableItems items={rows} idOf={row => row} nameOf={row => row} onSort={setRows}>
      {row => (
        <div className="flex h-50 items-center justify-between px-16">
          {row}
          <SortHandle />
        </div>
      )}
    </SortableItems>
  );
}

/** Every other save fails. */
class Topics extends ChannelEditor<string> {
  protected saved = names.slice(0, 6);
  #saves = 0;

  protected async send(topics: readonly string[]) {
    if (this.#saves++ % 2) return new Failure();
    this.saved = [...topics];
    return true as const;
  }
}

const TopicList = observer(({ editor }: { editor: Topics }) => (
  <SortableItems
    items={editor.mine}
    idOf={name => name}
    nameOf={name => name}
    onSort={editor.sort}
    editing={editor.editable}
    onHold={editor.edit}
    className="p-16"
  >
    {name => <p className="leading-40">{name}</p>}
  </SortableItems>
));

function showTopics() {
  const editor = new Topics('保存失败，请稍后再试');
  return showChannelSheet(
    <ChannelSheet editor={editor} title="我的频道">
      <TopicList editor={editor} />
    </ChannelSheet>,
  );
}

export default {
  'SortableItems in a grid': Channels,

  'SortableItems in rows': () => (
    <div className="h-300 overflow-y-auto">
      <Follows />
    </div>
  ),

  'SortableItems in a sheet': () => (
    <div className="px-16">
      <KitButton
        text="sheet"
        onTap={() =>
          pages.popup('sheet', () => (
            <DraggableSheet title="频道" enableDrag>
              <Channels />
            </DraggableSheet>
          ))
        }
      />
    </div>
  ),

  ChannelSheet: () => (
    <div className="px-16">
      <KitButton text="channels" onTap={showTopics} />
    </div>
  ),
} satisfies Samples;
