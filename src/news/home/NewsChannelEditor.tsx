import { observer } from 'mobx-react-lite';
import { usePage } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { ChannelSheet } from '../../kit/channels/ChannelSheet';
import { SortableItems } from '../../kit/sort/SortableItems';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { isFixed, type NewsChannelEditController } from './NewsChannelEditController';
import type { NewsClassEntity } from './NewsClassEntity';

interface Props {
  editor: NewsChannelEditController;
}

/** The sheet in which users add, remove and order their news channels. A tap on one of them leads there. */
export const NewsChannelEditor = observer(({ editor }: Props) => (
  <ChannelSheet editor={editor} title="全部频道" enabled={editor.channels.phase === 'ready'}>
    <div data-scroller className="flex min-h-0 flex-1 flex-col overflow-y-auto px-16 pb-24">
      <LoadingWidget load={editor.channels} data={false}>
        {() => <Channels editor={editor} />}
      </LoadingWidget>
    </div>
  </ChannelSheet>
));

const grid = 'grid grid-cols-3 gap-x-13 gap-y-12';

const Channels = observer(({ editor }: Props) => {
  const page = usePage();
  const { editable, mine, otherClasses } = editor;

  function tap(channel: NewsClassEntity) {
    if (!editable) page.close(channel.id);
    else if (!isFixed(channel)) editor.remove(channel);
  }
  return (
    <>
      <Heading title="我的频道" hint={editable ? '长按拖动排序' : '点击进入频道'} />
      <SortableItems
        items={mine}
        idOf={({ id }) => id ?? ''}
        nameOf={({ name }) => name ?? ''}
        onSort={editor.sort}
        isFixed={isFixed}
        editing={editable}
        onHold={editor.edit}
        className={grid}
      >
        {channel => (
          <Channel
            name={channel.name}
            sign={editable && !isFixed(channel) ? 'close_small.png' : null}
            onTap={() => tap(channel)}
          />
        )}
      </SortableItems>
      <Heading title="其他频道" hint="点击添加频道" />
      {otherClasses.length ? (
        <ul className={grid}>
          {otherClasses.map(channel => (
            <li key={channel.id}>
              <Channel name={channel.name} sign="add_small.png" onTap={() => editor.add(channel)} />
            </li>
          ))}
        </ul>
      ) : (
        <p className="flex h-100 items-center justify-center text-14 text-faint">已全部添加到“我的频道”</p>
      )}
    </>
  );
});

const Heading = ({ title, hint }: { title: string; hint: string }) => (
  <h3 className="flex items-baseline gap-8 pt-20 pb-12 font-medium text-16">
    {title}
    <span className="font-normal text-12 text-faint">{hint}</span>
  </h3>
);

const Channel = ({ name, sign, onTap }: { name: string | null; sign: string | null; onTap: () => void }) => (
  <button type="button" className="touch-40 h-32 w-full rounded-4 bg-[#f5f7fa] px-6 text-14" onClick={onTap}>
    <span className="block truncate">{name}</span>
    {sign && <AssetImage name={sign} width={14} className="-top-5 -right-5 absolute" />}
  </button>
);
