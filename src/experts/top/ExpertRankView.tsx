import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { Pager } from '../../kit/tabs/Pager';
import { TabBar } from '../../kit/tabs/TabBar';
import { ExpertRankController } from './ExpertRankController';
import { SportRanksView } from './SportRanksView';

/** The rankings in the tab 方案, with a bar that floats over them and chooses the sport. */
export default observer(function ExpertRankView() {
  const { signal } = usePage();
  const [ranks] = useState(() => container.put('ExpertRankController', () => new ExpertRankController(), { signal }));
  const { sports, sportIndex, showSport } = ranks;
  const label = (name: string, icon: string, index: number) => (
    <span key={name} className="flex items-center gap-4">
      {index === sportIndex && <AssetImage name={icon} width={16} />}
      {name}
    </span>
  );
  return (
    <div className="relative flex h-full flex-col bg-white">
      <Pager index={sportIndex} onIndex={showSport} swipeable={false}>
        {sports.map(sport => (
          <div key={sport.key} className="flex h-full flex-col">
            <SportRanksView sport={sport} />
          </div>
        ))}
      </Pager>
      <TabBar
        labels={[label('足球', 'top_zq.png', 0), label('篮球', 'top_lq.png', 1)]}
        index={sportIndex}
        onIndex={showSport}
        className="-translate-x-1/2 absolute! bottom-40 left-1/2 h-34 w-132 rounded-full border-[0.5px] border-brand/30 bg-white text-14 shadow-[0_2px_12px_#e0402d40]"
        tabClass="touch-40 z-1"
        selectedClass="font-medium text-white"
        unselectedClass="text-brand"
        indicator={<div className="h-full rounded-full bg-linear-to-r from-[#f8705f] to-brand" />}
      />
    </div>
  );
});
