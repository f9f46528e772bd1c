import { AppBar } from '../../kit/AppBar';
import { AiModelList } from './AiModelList';

export default function AiModelListPage() {
  return (
    <div className="flex h-full flex-col bg-ground">
      <AppBar title="大数据" />
      <div className="min-h-0 flex-1">
        <AiModelList />
      </div>
    </div>
  );
}
