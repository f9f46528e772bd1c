/*
 * Shows a panel of experts for the match's league above its plans, with links to the full ranking
 * and to each expert's page. The experts and the decision whether to show them belong to the
 * MatchPlansController found on the page, which the plan lists use too. The panel takes no room
 * until both allow it.
 */
import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { HotExpertCell } from '../../experts/HotExpertCell';
import type { HotExpertEntity } from '../../experts/HotExpertEntity';
import { AssetImage } from '../../kit/AssetImage';
import { useLoad } from '../../kit/list/useLoad';
import { useMatch } from '../detail/MatchDetailController';
import { MatchPlansController } from './MatchPlansController';

/** The best experts of the match's league, if there are any. */
export const HotExperts = observer(() => {
  const { sport } = useMatch();
  const { hotExperts, league, expertsAbove } = useFound(MatchPlansController);
  // Must stay above the early return, since hooks have to run in the same order on each render.
  useLoad(hotExperts);
  // Loaded experts alone aren't enough: those who come too late for the plans stay hidden until a
  // plan list that waits for them loads again. Null and an empty list both show nothing.
  if (!expertsAbove.isShown || !hotExperts.value?.length) return null;

  // The ranking takes the sport by its index, the user page by its key; the two can't be swapped.
  const openTop = () => void pages.push('/expert/top', { args: sport.index, params: { onlySale: '1' } });
  const open = ({ userId }: HotExpertEntity) =>
    void pages.push('/user/page', { args: userId, params: { type: '1', index: sport.key } });
  return (
    <section className="mx-8 mt-8 rounded-8 bg-linear-to-b from-[#f8705f] to-[#fbd0ca] p-8 pt-0 shadow-card">
      <div className="flex h-40 items-center justify-between gap-8 text-white">
        <h2 className="truncate font-semibold text-16">{league.name}专家榜</h2>
        <button type="button" className="touch-40 flex shrink-0 items-center text-12" onClick={openTop}>
          更多专家
          <AssetImage name="arrow_right_48.png" width={16} tint="white" />
        </button>
      </div>
      <ul className="grid grid-cols-5 gap-y-12 rounded-8 bg-white py-12">
        {hotExperts.value.map(expert => (
          <li key={expert.userId}>
            <HotExpertCell
              logo={expert.userLogo}
              name={expert.userName}
              tag={expert.value}
              count={expert.cnt}
              live={false}
              onTap={() => open(expert)}
            />
          </li>
        ))}
      </ul>
    </section>
  );
});
