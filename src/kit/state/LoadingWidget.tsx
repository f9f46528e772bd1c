import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { afterPaint } from '../../core/afterPaint';
import { awaitContent, contentDrawn } from '../../core/firstContent';
import type { Load } from '../../core/Load';
import { useLoad } from '../list/useLoad';
import { FailedView } from './FailedView';

interface Props {
  /** What the content waits for. */
  load: Load;
  /** The length of the list, the text, or true when there is nothing to show. */
  data: unknown;
  loadingView?: ReactNode;
  emptyView: ReactNode;
  children: () => ReactNode;
}

/** Loads something as it comes on screen, and shows a placeholder, the failure, the empty state or the content. */
export const LoadingWidget = observer(({ load, data, loadingView, emptyView, children }: Props) => {
  useLoad(load);
  const isWaiting = load.phase === 'loading';
  useEffect(() => (isWaiting ? awaitContent() : afterPaint(contentDrawn)), [isWaiting]);
  if (isWaiting) return loadingView;
  if (load.phase === 'failed') {
    const { text, isGone } = load.failure ?? {};
    return <FailedView text={text} onRetry={isGone ? undefined : load.reload} />;
  }
  return data == null || data === 0 || data === '' || data === true ? emptyView : children();
});
