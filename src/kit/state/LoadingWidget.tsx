import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

interface Props {
  /** The length of the list, the text, or true when there is nothing to show. */
  data: number | string | boolean | null | undefined;
  /** Whether the first load runs. An empty list doesn't tell. */
  isLoading: boolean;
  loadingView?: ReactNode;
  emptyView: ReactNode;
  children: () => ReactNode;
}

/** Shows a placeholder, the empty state or the content. */
export const LoadingWidget = observer(({ data, isLoading, loadingView, emptyView, children }: Props) => {
  if (isLoading) return loadingView;
  return data == null || data === 0 || data === '' || data === true ? emptyView : children();
});
