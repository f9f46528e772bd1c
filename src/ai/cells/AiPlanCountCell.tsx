/*
 * Draws one card for how experts' forecasts are spread over the outcomes of a match, with the
 * counts or a lock below the teams.
 */
import { Card } from '../../kit/Card';
import type { AiMatchEntity } from '../AiMatchEntity';
import { AiPlanCounts } from '../AiPlanCounts';
import { AiLock } from './AiLock';
import { AiMatchLine } from './AiMatchLine';
import { AiMatchTeams } from './AiMatchTeams';
import type { CellLook } from './CellLook';

/** What experts expect of a match, taken together. */
export function AiPlanCountCell({ match, code, className = '', onTap }: CellLook & { match: AiMatchEntity }) {
  const { planTotal, isOpen, content } = match;
  // Content alone also opens the counts, even if isOpen is not 1; a null or empty one does not.
  // The double negation before the number of experts matters, since React would print a bare 0.
  return (
    <Card className={`px-12 pt-12 ${className}`}>
      <div className="flex justify-between gap-8 text-11 text-sub leading-16">
        <AiMatchLine match={match} className="min-w-0" />
        {!!planTotal && (
          <p className="shrink-0">
            <span className="text-brand">{planTotal}</span>位专家已做出预测
          </p>
        )}
      </div>
      <div className="my-10">
        <AiMatchTeams match={match} />
      </div>
      {isOpen === 1 || content ? (
        <AiPlanCounts match={match} />
      ) : (
        <>
          <hr className="border-line border-t-[0.5px]" />
          <AiLock piece={match} code={code} onTap={onTap} />
        </>
      )}
    </Card>
  );
}
