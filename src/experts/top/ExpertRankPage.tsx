import { observer } from 'mobx-react-lite';
import { useController, usePage } from '../../core/PageStackView';
import { AppBar } from '../../kit/AppBar';
import { Pager } from '../../kit/tabs/Pager';
import { PictureTabs, sportPictures } from '../../kit/tabs/PictureTabs';
import { ExpertRankController } from './ExpertRankController';
import { SportRanksView } from './SportRanksView';

/** The rankings on a page of their own, which may start with the experts who have a plan on sale. */
export default observer(function ExpertRankPage({ args: sportIndex }: { args: number }) {
  const onlySale = usePage().params.onlySale === '1';
  const ranks = useController(() => new ExpertRankController({ sportIndex, onlySale }));
  return (
    <div className="flex h-full flex-col bg-white">
      <AppBar
        title={<PictureTabs tabs={sportPictures} index={ranks.sportIndex} onIndex={ranks.showSport} />}
        className="border-line border-b-[0.5px]"
      />
      <Pager index={ranks.sportIndex} onIndex={ranks.showSport}>
        {ranks.sports.map(sport => (
          <div key={sport.key} className="flex h-full flex-col">
            <SportRanksView sport={sport} />
          </div>
        ))}
      </Pager>
    </div>
  );
});
