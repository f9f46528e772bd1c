import { PageFrame } from '../../kit/PageFrame';
import { AiModelList } from './AiModelList';

export default function AiModelListPage() {
  return (
    <PageFrame title="大数据">
      <AiModelList />
    </PageFrame>
  );
}
