import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { userId } from '../../server/LocalStore';
import { AssetImage } from '../AssetImage';
import { ConfirmDialog } from '../dialog/ConfirmDialog';
import { DraggableSheet } from '../sheet/DraggableSheet';
import type { ChannelEditor } from './ChannelEditor';

interface Props {
  editor: Pick<ChannelEditor<unknown>, 'editable' | 'isUnfinished' | 'edit' | 'finish' | 'save'>;
  title: string;
  /** Whether the title only names the sheet, and isn't shown. */
  untitled?: boolean;
  /** Whether the user can begin to edit. */
  enabled?: boolean;
  /** Takes the taps on 编辑 and 完成. */
  onSwitch?: () => void;
  className?: string;
  children: ReactNode;
}

const choice = { confirmText: '是', cancelText: '否' };

async function close(editor: Props['editor'], page: Page) {
  const wantsToSave = editor.isUnfinished && (await ConfirmDialog.alert('您的编辑未完成，是否保存后退出', choice));
  if (!wantsToSave || (await editor.save())) page.close();
}

/** The sheet in which users look after their channels. Whoever hasn't finished is asked before it closes. */
export const ChannelSheet = observer(({ editor, title, untitled, enabled = true, className, ...props }: Props) => {
  const page = usePage();
  const [tapClose] = useState(() => oneAtATime(close));
  const onSwitch = props.onSwitch ?? (() => (editor.editable ? void editor.finish() : editor.edit()));
  return (
    <DraggableSheet title={title} className={className ?? 'h-[90dvh]'}>
      <header className="flex h-52 shrink-0 items-center justify-between border-line border-b-[0.5px] px-16">
        <button
          type="button"
          aria-label="关闭"
          className="touch-40 min-w-40"
          onClick={() => void tapClose(editor, page)}
        >
          <AssetImage name="bottomsheet_close.png" width={24} />
        </button>
        {!untitled && <h2 className="font-medium text-17">{title}</h2>}
        <button
          type="button"
          className={`touch-40 min-w-40 text-right font-medium text-15 ${editor.editable ? 'text-brand' : 'text-sub'}`}
          disabled={!enabled}
          onClick={onSwitch}
        >
          {editor.editable ? '完成' : '编辑'}
        </button>
      </header>
      {props.children}
    </DraggableSheet>
  );
});

/** Opens such a sheet, and gives the channel that the user has tapped to go there. */
export const showChannelSheet = <Id,>(sheet: ReactNode) =>
  pages.popup<Id>('sheet', page => {
    // What one user has begun must not end as the next one's.
    reaction(userId, (_, before) => before && page.close(), { signal: page.signal });
    return sheet;
  });
