import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import { PlanCell } from '../../plans/PlanCell';
import type { PlanGroup } from './PlanGroups';

interface Props {
  group: PlanGroup;
  /** The number of the list that it stands in. */
  searchType: number;
}

/** The plans of one expert, of which only one is shown until the user wants to see them all. */
export const PlanGroupCell = observer(({ group: { plans, fold }, searchType }: Props) => {
  const shown = fold.expanded ? plans : [plans[fold.picked]!];
  return (
    <>
      {shown.map((plan, i) => (
        <div key={plan.id} className={i < shown.length - 1 ? 'border-line border-b-[0.5px]' : ''}>
          <PlanCell row={plan} hideExpert={i > 0} searchType={searchType} />
        </div>
      ))}
      {plans.length > 1 && (
        <button
          type="button"
          aria-expanded={fold.expanded}
          className="touch-40 flex h-30 w-full items-center justify-center gap-2 text-12 text-faint"
          onClick={fold.toggle}
        >
          {fold.expanded ? '收起方案' : '更多方案'}
          <AssetImage name={fold.expanded ? 'arrow_up.png' : 'arrow_down.png'} width={16} />
        </button>
      )}
    </>
  );
});
