import { refreshed } from '../list/refreshed';
import { EmptyView } from './EmptyView';

interface Props {
  /** What the server says, if it has said anything. */
  text?: string | null | undefined;
  /** Left out where it can't help. */
  onRetry?: (() => unknown) | undefined;
  /** The height of a part of a page in which it stands, without a picture. By default it fills the page. */
  height?: number;
}

/** Says why something could not be loaded, and loads it again at a tap. */
export const FailedView = ({ text, onRetry, height }: Props) => (
  <EmptyView
    text={text || '加载失败，请检查网络'}
    {...(onRetry && { buttonText: '重新加载', onTap: () => retry(onRetry) })}
    {...(height ? { height, showImage: false } : { fill: true })}
  />
);

function retry(load: () => unknown) {
  void load();
  refreshed.send();
}
