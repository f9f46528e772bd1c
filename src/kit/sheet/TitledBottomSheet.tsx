import type { ReactNode } from 'react';
import { usePage } from '../../core/PageStackView';
import { AssetImage } from '../AssetImage';
import { DraggableSheet } from './DraggableSheet';

interface Props {
  children: ReactNode;
  title?: string;
  /** Names a sheet without a title for those who can't see it. */
  name?: string;
  /** What the sheet answers when its close icon is tapped. */
  closeResult?: unknown;
  closeIcon?: string;
}

/** A bottom sheet with a close icon and a title above its body. */
export function TitledBottomSheet({ children, title, name, closeResult, closeIcon = 'close.png' }: Props) {
  const page = usePage();
  return (
    <DraggableSheet title={title ?? name ?? ''} className="px-16" enableDrag>
      <header className="flex shrink-0 items-start pt-16 pb-10">
        <button type="button" aria-label="关闭" className="touch-40" onClick={() => page.close(closeResult)}>
          <AssetImage name={closeIcon} width={24} height={24} />
        </button>
        {title && <h2 className="flex-1 truncate pr-24 text-center font-medium text-16">{title}</h2>}
      </header>
      {children}
    </DraggableSheet>
  );
}
