import type { Load } from '../../core/Load';
import { EmptyView } from '../../kit/state/EmptyView';

/** Stands in the place of what its publisher has taken back. */
export const MissingNews = ({ news }: { news: Load }) => (
  <EmptyView text="内容不存在或已删除" buttonText="重新加载" onTap={() => void news.reload()} fill />
);
