import { EmptyView } from './EmptyView';

interface Props {
  text?: string;
  onRetry: () => unknown;
}

/** Says that something could not be loaded, and loads it again at a tap. */
export const FailedView = ({ text = '加载失败，请检查网络', onRetry }: Props) => (
  <EmptyView text={text} buttonText="重新加载" onTap={() => void onRetry()} fill />
);
