import { EmptyView } from './EmptyView';

interface Props {
  text?: string;
  onRetry: () => unknown;
  /** The height of a part of a page in which it stands, without a picture. By default it fills the page. */
  height?: number;
}

/** Says that something could not be loaded, and loads it again at a tap. */
export const FailedView = ({ text = '加载失败，请检查网络', onRetry, height }: Props) => (
  <EmptyView
    text={text}
    buttonText="重新加载"
    onTap={() => void onRetry()}
    {...(height ? { height, showImage: false } : { fill: true })}
  />
);
