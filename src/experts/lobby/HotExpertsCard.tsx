/*
 * Shows the best football or basketball experts in a grid, under a switch for the sport and a row
 * of chips. HotExpertsController keeps both lists, the sport and the order; the card draws them
 * and sends taps back, most of them with an analytics event. A football chip chooses an order and
 * so reloads that list, while the one basketball chip merely reloads. Tapping an expert ends in
 * open, which both kinds of cell share.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { FailedView } from '../../kit/state/FailedView';
import { fades } from '../../kit/state/fades';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { SegmentTabBar } from '../../kit/tabs/SegmentTabBar';
import { TabBar } from '../../kit/tabs/TabBar';
import { onEvent } from '../../platform/analytics';
import { openLiveMatch } from '../../sport/openLiveMatch';
import { HotExpertCell } from '../HotExpertCell';
import type { HotExpertEntity } from '../HotExpertEntity';
import type { TopExpertEntity } from '../TopExpertEntity';
import { HotExpertsController } from './HotExpertsController';

/**
 * The sport tabs, the football chips and the button for the rankings share this event and differ
 * only in the value they send.
 */
const report = (tap: number | string) => onEvent('sycj_qhl', { sycj_qhl: tap });

/** The best experts of both sports, and the way to the rankings. */
export const HotExpertsCard = observer(() => {
  const hot = useController(() => new HotExpertsController());
  const { football, basketball, sportIndex, chips, chipIndex } = hot;
  // Both lists are loaded whichever sport is open, because the card's visibility depends on the
  // two together. These hooks must stay above the early returns, as React needs the same hooks in
  // each render.
  useLoad(football, basketball);
  // Who is live may not be any more.
  useVisits(football, basketball);
  const shown = sportIndex === 0 ? football : basketball;
  // Only football holds back the card. Basketball may still be loading at this point, and without
  // a value it counts as empty in the next check.
  if (football.phase === 'loading') return <ShimmerBox className="mx-8 mt-12 h-266 rounded-8" />;
  // The card goes only if neither list has experts and neither has failed. With football empty and
  // basketball failed it stays, which keeps the retry within reach.
  if ([football, basketball].every(({ phase, value }) => phase !== 'failed' && !value?.length)) return null;

  function tapChip(index: number) {
    // Leaves before the report and the choice, so a tap on the basketball chip does not touch the
    // order of football.
    if (sportIndex !== 0) return void basketball.reload();
    // The chips 0 to 3 are sent as "3" to "6", clear of the 0 and 1 of the sport tabs.
    report(String(index + 3));
    void hot.order.choose(index);
  }
  function openRankings() {
    report(3);
    void pages.push('/expert/top', { args: sportIndex });
  }
  // The white panel loses its rounding at the top left under the first chip and at the top right
  // under the last, so it joins the selected one. Basketball's single chip is both; the first test
  // wins and only the left corner is square. Just football can be busy, since it alone has an
  // order to wait for.
  return (
    <section className="mx-8 mt-12">
      <header className="flex h-36 items-start justify-between">
        <TabBar
          labels={['足球专家', '篮球专家']}
          index={sportIndex}
          onIndex={index => {
            report(index);
            hot.showSport(index);
          }}
          layout="scroll"
          indicator={null}
          className="h-28 gap-16 text-16"
          tabClass="touch-40"
        />
        <button type="button" aria-label="专家榜" className="touch-40 mt-2" onClick={openRankings}>
          <AssetImage name="zhanjibang.png" width={78} height={24} />
        </button>
      </header>
      <div className="rounded-8 bg-linear-to-b from-[#f8705f] to-[#fbd0ca] shadow-card">
        <SegmentTabBar
          labels={chips}
          index={chipIndex}
          onTap={tapChip}
          scrollable={chips.length === 1}
          selectedClass="font-semibold text-ink"
          unselectedClass="text-white"
        />
        <div
          className={`rounded-8 bg-white py-12 ${chipIndex === 0 ? 'rounded-tl-none' : chipIndex === chips.length - 1 ? 'rounded-tr-none' : ''}`}
        >
          {shown.phase === 'failed' ? (
            <FailedView text={shown.failure?.text} onRetry={shown.reload} height={168} />
          ) : (
            <ul className={`grid grid-cols-5 gap-y-12 ${fades}`} aria-busy={sportIndex === 0 && hot.order.isAhead}>
              {sportIndex === 0
                ? football.value?.map((expert, i) => <Football key={expert.userId} expert={expert} place={i} />)
                : basketball.value?.map((expert, i) => <Basketball key={expert.expertId} expert={expert} place={i} />)}
            </ul>
          )}
        </div>
      </div>
    </section>
  );
});

/**
 * The place counts from 0 and serves analytics only.
 */
interface Props<T> {
  expert: T;
  place: number;
}

/**
 * The index "zq" is the key of the football column in homeTabs; basketball passes "lq" in the same
 * way.
 */
const Football = ({ expert, place }: Props<HotExpertEntity>) => (
  <li>
    <HotExpertCell
      logo={expert.userLogo}
      name={expert.userName}
      tag={expert.value}
      count={expert.cnt}
      live={!!expert.liveId}
      onTap={() => open(expert, place, expert.userId, { type: '1', index: 'zq' })}
    />
  </li>
);

/**
 * The tag is redKeepHigh, else mn, else a fixed text. Only null and undefined are passed over, so
 * an empty string would be shown as it is.
 */
const Basketball = ({ expert, place }: Props<TopExpertEntity>) => (
  <li>
    <HotExpertCell
      logo={expert.expertLogo}
      name={expert.expertName}
      tag={expert.redKeepHigh ?? expert.mn ?? '足球分析师'}
      count={expert.cnt}
      live={!!expert.liveId}
      onTap={() => open(expert, place, expert.expertId, { type: '2', index: 'lq' })}
    />
  </li>
);

/** Opens the match that the expert talks about right now, else their home page. */
function open(
  expert: HotExpertEntity | TopExpertEntity,
  place: number,
  id: string | null,
  params: Readonly<Record<string, string>>,
) {
  // Reported before the destination is known, so taps that lead to a live match count too. The
  // home page is the fallback when openLiveMatch returns a falsy result.
  onEvent('cjrmzj', { cjrmzj: place });
  if (!openLiveMatch(expert)) void pages.push('/user/page', { args: id, params });
}
