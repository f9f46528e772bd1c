import { observer } from 'mobx-react-lite';
import { useController, usePage } from '../../core/PageStackView';
import { PageFrame } from '../../kit/PageFrame';
import { Pager } from '../../kit/tabs/Pager';
import { PictureTabs } from '../../kit/tabs/PictureTabs';
import { sports } from '../../sport/Sport';
import { ExpertRankController } from './ExpertRankController';
import { SportRanksView } from './SportRanksView';

/** The rankings on a page of their own, which may start with the experts who have a plan on sale. */
export default observer(function ExpertRankPage({ args: sportIndex }: { args: number }) {
  const onlySale = usePage().params.onlySale === '1';
  const ranks = useController(() => new ExpertRankController({ sportIndex, onlySale }));
  return (
    <PageFrame
      title={<PictureTabs tabs={sports} index={ranks.sportIndex} onIndex={ranks.showSport} />}
      barClass="border-line border-b-[0.5px]"
      className="bg-white"
    >
      <Pager index={ranks.sportIndex} onIndex={ranks.showSport}>
        {ranks.sports.map(sport => (
          <div key={sport.key} className="flex h-full flex-col">
            <SportRanksView sport={sport} />
          </div>
        ))}
      </Pager>
    </PageFrame>
  );
});
