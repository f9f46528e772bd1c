import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { Pager } from '../../kit/tabs/Pager';
import { SportCapsule } from '../../sport/SportCapsule';
import { ExpertRankController } from './ExpertRankController';
import { SportRanksView } from './SportRanksView';

/** The rankings in the tab 方案, with a bar that floats over them and chooses the sport. */
export default observer(function ExpertRankView() {
  const { signal } = usePage();
  const [ranks] = useState(() => container.put('ExpertRankController', () => new ExpertRankController(), { signal }));
  const { sports, sportIndex, showSport } = ranks;
  const capsule = <SportCapsule index={sportIndex} onIndex={showSport} />;
  return (
    <div className="relative flex h-full flex-col bg-white">
      <Pager index={sportIndex} onIndex={showSport} swipeable={false}>
        {sports.map(sport => (
          <div key={sport.key} className="flex h-full flex-col">
            <SportRanksView sport={sport} floating={capsule} />
          </div>
        ))}
      </Pager>
    </div>
  );
});
