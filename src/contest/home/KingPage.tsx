import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { BoxedDateTabBar } from '../../kit/tabs/BoxedDateTabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { RulesButton } from '../../resources/RulesButton';
import { FadingAppBarScaffold } from '../../resources/scaffold/FadingAppBarScaffold';
import { KingCounts } from '../KingCounts';
import { KingDayView } from './KingDayView';
import { KingHomeController } from './KingHomeController';
import { KingNoticeStrip } from './KingNoticeStrip';
import { RankButtons } from './RankButtons';

/** The contest: users guess matches for nothing, and win tickets. */
export default observer(function KingPage() {
  const home = useController(() => new KingHomeController());
  const { strip, loads, matchCount } = home;
  const { days } = strip;
  const tabs = useTabs(strip.index, strip.show);
  useLoad(...loads, home.notices);
  useVisits(...loads);

  return (
    <FadingAppBarScaffold
      // Today is there at once, not slid to.
      key={String(days.length > 0)}
      bannerKey="king"
      title="预测King"
      titleFade
      needScroll
      cornerFade
      bodyTopInside
      bannerHeight="calc(var(--page-width) * 242 / 375)"
      aboveWidget={<Banner home={home} />}
      bodyTopWidget={
        days.length > 0 && (
          <div className="py-12">
            <RankButtons open={strip.opening.value!.first} />
            <div className="flex flex-wrap items-center justify-between gap-x-10 gap-y-4 px-16 pt-12 text-14">
              <h2>
                每日预测
                {/* It keeps its room while another day loads. */}
                <span className={matchCount == null ? 'invisible' : ''}>({matchCount ?? 0}场)</span>
              </h2>
              <KingCounts counts={home.counts} missing={home.counts ? '0' : '-'} />
            </div>
            <BoxedDateTabBar dates={days.map(({ date }) => date)} {...tabs} />
          </div>
        )
      }
      {...tabs}
    >
      {days.length ? (
        days.map(day => <KingDayView key={day.date.getTime()} day={day} home={home} />)
      ) : (
        <RefreshList onRefresh={strip.opening.reload}>
          <LoadingWidget load={strip.opening} />
        </RefreshList>
      )}
    </FadingAppBarScaffold>
  );
});

const Banner = observer(({ home }: { home: KingHomeController }) => {
  const { phase, value } = home.notices;
  const notices = value ?? [];
  // The button keeps clear of the notices that are on their way.
  const hasStrip = phase === 'loading' || notices.length > 0;
  return (
    <div className="relative h-full">
      <RulesButton
        label="活动规则"
        title="活动规则"
        tipKey="king_tip"
        className={`absolute right-0 ${hasStrip ? 'bottom-49' : 'bottom-8'}`}
      />
      {notices.length > 0 && <KingNoticeStrip notices={notices} />}
    </div>
  );
});
