/*
 * Draws the stages of a season one below another in a refreshable list, with the introduction of
 * the league after them. The league context supplies the load, the handle of the list and the
 * sport, whose own `Stage` component draws the body of a stage, so nothing here depends on which
 * sport it is.
 */
import { observer } from 'mobx-react-lite';
import { HtmlText } from '../../../kit/HtmlText';
import { BelowScreen } from '../../../kit/list/BelowScreen';
import { RefreshList } from '../../../kit/list/RefreshList';
import { useVisits } from '../../../kit/list/useVisits';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { useLeague } from '../LeagueContext';

/** How a season stands, stage by stage, and what is told of the league. */
export const StandingsTab = observer(() => {
  // `points` is both what the list reloads and what `LoadingWidget` watches, so a refresh and the
  // content stay with one load.
  const { points, pointsList, sport } = useLeague();
  useVisits(points);
  return (
    <RefreshList onRefresh={points.reload} handle={pointsList}>
      <LoadingWidget load={points} data={points.value?.list?.length}>
        {({ list, introduction }) => (
          <>
            {list!.map((stage, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a stage is its place
              <section key={i}>
                {!stage.road && (
                  <h2 className="min-h-32 bg-ground px-16 py-6 text-center font-medium text-13">{stage.name}</h2>
                )}
                <sport.Stage stage={stage} />
              </section>
            ))}
            <BelowScreen>
              <Introduction html={introduction} />
            </BelowScreen>
          </>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});

/**
 * Null, an empty text and one of blanks alone draw nothing, heading included.
 */
const Introduction = ({ html }: { html: string | null }) =>
  html?.trim() && (
    <section className="px-16 py-12">
      <h2 className="mb-4 font-medium text-14">赛事介绍</h2>
      <HtmlText html={html} gap={5} className="text-14 text-sub leading-[1.6] tracking-[-0.25px]" />
    </section>
  );
