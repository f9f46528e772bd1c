import { EmptyView } from '../kit/state/EmptyView';

export const NothingFound = () => <EmptyView text="暂无内容，换个关键词吧～" fill />;
