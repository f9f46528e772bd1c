import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { NestedTabs } from '../../kit/tabs/NestedTabs';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { BannerCarousel } from '../../resources/banner/BannerCarousel';
import { RulesButton } from '../../resources/RulesButton';
import { useResources } from '../../resources/useResources';
import type { SportRanks } from './ExpertRankController';
import { ExpertRankListView } from './ExpertRankListView';

interface Props {
  sport: SportRanks;
  /** Stands over the end of each list. */
  floating?: ReactNode;
}

/** The rankings of one sport, under a banner and their rules. */
export const SportRanksView = observer(({ sport, floating }: Props) => {
  const { lists } = sport;
  const tabs = useTabs(sport.index, sport.show);
  return (
    <NestedTabs
      header={<Header place={`expert_top_${sport.key}`} />}
      tabs={
        <TabBar
          labels={lists.map(({ type }) => type.title)}
          {...tabs}
          className="h-40 bg-white text-15"
          selectedClass="font-semibold text-brand"
        />
      }
      {...tabs}
    >
      {lists.map(list => (
        <ExpertRankListView key={list.type.title} list={list} floating={floating} />
      ))}
    </NestedTabs>
  );
});

const Header = observer(({ place }: { place: string }) => {
  const banners = useResources('app_lbt', place);
  return (
    <div className="relative bg-white pt-8 pb-10">
      {banners.length > 0 ? (
        <BannerCarousel carousels={banners} aspectRatio={359 / 120} margin={8} radius={8} indicatorBottom={20} />
      ) : (
        <div className="aspect-359/120" />
      )}
      <RulesButton
        label="上榜规则"
        tipKey={`${place}_rules`}
        className="absolute right-8 bottom-26"
        textClass="h-500"
      />
    </div>
  );
});
