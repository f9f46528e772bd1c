import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { SegmentedSelector } from '../../../kit/tabs/SegmentedSelector';
import type { SeasonChoice } from './SeasonChoice';

/** The parts of a season for which there are figures. */
export const ScopeRow = observer(({ choice, children }: { choice: SeasonChoice; children?: ReactNode }) => (
  <div className="flex h-22 items-center gap-10">
    <SegmentedSelector
      items={choice.options.scopes.map(({ label }) => label)}
      index={choice.options.places.scope}
      onChanged={index => choice.choose('scope', index)}
      flexible
      itemClass="h-22 px-8 text-12"
      otherClass="bg-[#f5f5f5] text-sub"
      className="min-w-0 flex-1 gap-10"
    />
    {children}
  </div>
));
