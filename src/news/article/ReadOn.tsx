import { observer } from 'mobx-react-lite';
import type { Loaded } from '../../core/Loaded';
import { useLoad } from '../../kit/list/useLoad';
import { PlanCard } from '../../plans/PlanCard';
import type { Rows } from '../../plans/Rows';
import { AppConfig } from '../../resources/AppConfig';
import { NewsCell } from '../NewsCell';
import type { NewsEntity } from '../NewsEntity';

interface Props {
  plans: Loaded<readonly Rows[]>;
  news: NewsEntity;
}

/** What follows an article: plans for its match, and other news unless the server hides them from this channel. */
export const ReadOn = observer(({ plans, news: { list, classId } }: Props) => {
  useLoad(plans);
  // The plans come first, and would push the rest away.
  if (plans.phase === 'loading') return null;
  return (
    <>
      {!!plans.value?.length && (
        <section className="pt-8">
          {plans.value.map(plan => (
            <PlanCard key={plan.planId} row={plan} />
          ))}
        </section>
      )}
      {!!list?.length && AppConfig.current.showRelative && (
        <section>
          <h2 className="px-16 py-12 font-medium text-16">相关资讯</h2>
          {list.map(other => (
            <NewsCell key={other.id} news={other} classId={classId} imgStyle={2} />
          ))}
        </section>
      )}
    </>
  );
});
