import { observer } from 'mobx-react-lite';
import { NetworkImage } from '../../kit/NetworkImage';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { AiTypeUtils } from '../AiTypeUtils';
import { AiLeagueStatsRow } from './AiLeagueStatsRow';
import type { AiModelController } from './AiModelController';

/** How many lines the record of a model has where it isn't three. */
const recordLines: Readonly<Record<string, number>> = { xx: 2, jx: 2, planCnt: 1 };

/** Tells over the days what the model does, and how it has done so far. */
export const AiModelHeader = observer(({ model }: { model: AiModelController }) => {
  const { logo, name, info } = model.strip.opening.value?.first ?? {};
  const groups = FeatureSwitches.aiRecord ? (model.statistics.value ?? []) : [];
  const isWaiting = FeatureSwitches.aiRecord && model.statistics.phase === 'loading';
  return (
    <div className="flex min-h-174 flex-col items-center px-8 pt-[calc(20px+env(safe-area-inset-top))] pb-12 text-white">
      {logo ? (
        <NetworkImage src={logo} instead={<div className="h-64" />} className="h-64 w-auto bg-transparent" />
      ) : (
        <div className="h-64" />
      )}
      <h2 className="mt-4 h-25 font-medium text-18">{name ?? AiTypeUtils.getTitle(model.code)}</h2>
      <p className="min-h-37 px-12 py-10 text-center text-12 text-white/70">{info}</p>
      {/* As high as the record will be. */}
      {isWaiting && (
        <div
          className="w-full shrink-0 rounded-8 bg-white/10"
          style={{ height: 10 + 23 * (recordLines[model.code] ?? 3) }}
        />
      )}
      {groups.length > 0 && <AiLeagueStatsRow groups={groups} rates={model.rates} />}
    </div>
  );
});
