import { observer } from 'mobx-react-lite';
import { ChoiceButton } from '../../kit/ChoiceButton';
import { RoundedButton } from '../../kit/RoundedButton';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { AnalysisSport } from './AnalysisSport';
import { counts, type ListedMatch, type PastMatches } from './PastMatches';

interface Props<Past extends ListedMatch> {
  sport: AnalysisSport<Past>;
  list: PastMatches<Past>;
}

const filters = [
  ['sameHome', '同主客'],
  ['sameLeague', '同赛事'],
] as const;

/** Says which past matches are listed. */
export const MatchFilters = observer(<Past extends ListedMatch>({ sport, list }: Props<Past>) => (
  <div className="flex gap-10">
    {filters.map(([filter, label]) => (
      <RoundedButton
        key={filter}
        className={`h-24 w-52 border-[0.5px] text-12 ${list[filter] ? 'border-brand bg-[#feecec]' : 'border-transparent bg-[#f7f7f7] text-sub'}`}
        pressed={list[filter]}
        onTap={() => {
          sport.onFilter(list.kind, filter);
          list.toggle(filter);
        }}
      >
        {label}
      </RoundedButton>
    ))}
    <span className="flex-1" />
    {sport.hasFinalOdds && FeatureSwitches.matchDetailOdds && (
      <ChoiceButton
        title="选择指数类型"
        items={['初指', '终指']}
        index={list.oddsIndex}
        onIndex={index => list.choose('oddsIndex', index)}
      />
    )}
    <ChoiceButton
      title="选择场数"
      items={counts.map(count => `近${count}场`)}
      index={list.countIndex}
      onIndex={index => {
        sport.onCount(list.kind, index);
        list.choose('countIndex', index);
      }}
    />
  </div>
));
