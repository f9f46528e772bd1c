import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { AiApi } from '../../ai/AiApi';
import type { AiMatchModelEntity } from '../../ai/AiMatchModelEntity';
import { type AiPlace, AiPlaceContext } from '../../ai/AiPlace';
import { AiTypeUtils } from '../../ai/AiTypeUtils';
import { AiPieceCell } from '../../ai/cells/AiPieceCell';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { onEvent } from '../../platform/analytics';
import { AdBanner } from '../../resources/banner/AdBanner';
import { useMatch } from '../detail/MatchDetailController';

type Models = Loaded<readonly AiMatchModelEntity[]>;

/** The tab 大数据 of a football match: what the AI models say about it. */
export default observer(function ZqAiView() {
  const { id } = useMatch();
  const [models] = useState<Models>(() => new Loaded(how => AiApi.getMatchModel(id, how), { personal: true }));
  // What was locked may have been bought meanwhile.
  useVisits(models);
  return (
    <RefreshList onRefresh={models.reload}>
      <AdBanner pageKey="match_zq_ai" className="mx-8 mt-8" eventId="ggw_bsxq_ai" />
      <LoadingWidget load={models}>
        {rows => (
          <div className="px-12 pb-24">
            {rows.map(model => (
              <Model key={model.type} model={model} models={models} />
            ))}
          </div>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});

/** The number of a tap on what a model says, for the analytics. Combos and counts of plans share one. */
const eventOf = (type: number | null) => (type !== null && type > 7 ? 23 : (type ?? 0) + 17);

function Model({ model: { type, view }, models }: { model: AiMatchModelEntity; models: Models }) {
  const place = useMemo<AiPlace>(
    () => ({
      async reloadPiece(id) {
        if (!(await models.reload())) return new Failure();
        return models.value!.find(model => model.type === type && model.view!.id === id)?.view ?? undefined;
      },
      ticketName: ({ matchNo }) => matchNo ?? '',
    }),
    [models, type],
  );
  return (
    <section>
      <h2 className="py-12 font-medium text-16">{AiTypeUtils.getTitleByPayType(type)}</h2>
      <AiPlaceContext value={place}>
        <AiPieceCell
          piece={view!}
          code={AiTypeUtils.getCodeByPayType(type) ?? ''}
          onTap={() => onEvent('bsxq', { bsxq: eventOf(type) })}
        />
      </AiPlaceContext>
    </section>
  );
}
