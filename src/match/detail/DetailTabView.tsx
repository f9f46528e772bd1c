import { LoadedView } from '../../kit/LoadedView';
import { FailedView } from '../../kit/state/FailedView';
import { LateSpinner } from '../../kit/state/LateSpinner';
import type { DetailSport } from './DetailSport';

export const DetailTabView = ({ title, sport }: { title: string; sport: DetailSport<unknown> }) => (
  <LoadedView
    load={sport.tabs.find(tab => tab.title === title)!.load}
    waiting={
      <div className="grid h-full bg-ground">
        <LateSpinner fill />
      </div>
    }
    failed={retry => (
      <div className="h-full bg-ground">
        <FailedView text="页面加载失败，请检查网络" onRetry={retry} />
      </div>
    )}
  />
);
