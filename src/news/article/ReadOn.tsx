import { observer } from 'mobx-react-lite';
import type { Loaded } from '../../core/Loaded';
import { useLoad } from '../../kit/list/useLoad';
import { PlanCard } from '../../plans/PlanCard';
import type { Rows } from '../../plans/Rows';
import type { NewsEntity } from '../NewsEntity';
import { RelatedNews } from './RelatedNews';

interface Props {
  plans: Loaded<readonly Rows[]>;
  news: NewsEntity;
}

/** What follows an article: plans for its match, and other news. */
export const ReadOn = observer(({ plans, news }: Props) => {
  useLoad(plans);
  // The plans come first, and would push the rest away.
  if (plans.phase === 'loading') return null;
  return (
    <>
      {!!plans.value?.length && (
        <section className="pt-8">
          {plans.value.map(plan => (
            <PlanCard key={plan.id} row={plan} />
          ))}
        </section>
      )}
      <RelatedNews news={news} />
    </>
  );
});
