import { observer } from 'mobx-react-lite';
import { FeatureSwitches } from '../resources/FeatureSwitches';
import type { Rows } from './Rows';

interface Props {
  plan: Rows;
  searchType: number | undefined;
}

/** How well the expert has done lately: the hit rate in the list that goes by it, anywhere else the return. */
export const ExpertRatio = observer(({ plan, searchType }: Props) => {
  const isHitRate = searchType === 2;
  const percent = Number.parseInt((isHitRate ? plan.expertWinRatio : plan.expertBackRatio) ?? '', 10);
  if (!FeatureSwitches.expertRecord || !plan.expertBackRatio || Number.isNaN(percent)) return null;
  return (
    <p className="shrink-0 text-center text-10 text-faint">
      <span className="block font-bold font-din text-22 text-brand leading-24">
        {percent}
        <small className="text-12">%</small>
      </span>
      {isHitRate ? '命中率' : `近${plan.expertBackRatioN?.trim() ?? ''}场回报`}
    </p>
  );
});
