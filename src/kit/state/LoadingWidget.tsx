import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { afterPaint } from '../../core/afterPaint';
import { awaitContent, contentDrawn } from '../../core/firstContent';
import type { Load } from '../../core/Load';
import { useLoad } from '../list/useLoad';
import { EmptyView } from './EmptyView';
import { FailedView } from './FailedView';
import { LateSpinner } from './LateSpinner';

interface Props<T> {
  /** What the content waits for. */
  load: Load & { readonly value?: T | null };
  /** The length of a list, a text, or whether there is nothing to show. Left out, the value of the load decides. */
  data?: unknown;
  loadingView?: ReactNode;
  /** Says that there is nothing: a text, or a view of its own. */
  emptyView?: ReactNode;
  /** Left out where the content stands elsewhere once it is there. */
  children?: (value: T) => ReactNode;
}

/** Loads something as it comes on screen, and shows a placeholder, the failure, the empty state or the content. */
export const LoadingWidget = observer(<T,>(props: Props<T>) => {
  const { load, loadingView = <LateSpinner />, emptyView, children } = props;
  useLoad(load);
  const isWaiting = load.phase === 'loading';
  useEffect(() => (isWaiting ? awaitContent() : afterPaint(contentDrawn)), [isWaiting]);
  if (isWaiting) return loadingView;
  if (load.phase === 'failed') {
    const { text, isGone } = load.failure ?? {};
    return <FailedView text={text} onRetry={isGone ? undefined : load.reload} />;
  }
  const { value } = load;
  const data = 'data' in props ? props.data : Array.isArray(value) ? value.length : value;
  const isEmpty = data == null || data === 0 || data === '' || data === true;
  if (children && !isEmpty) return children(value!);
  return emptyView === undefined || typeof emptyView === 'string' ? <EmptyView text={emptyView} fill /> : emptyView;
});
