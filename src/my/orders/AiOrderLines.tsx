import type { AiMatchEntity } from '../../ai/AiMatchEntity';
import type { AiOrderRecordEntity } from '../../ai/AiOrderRecordEntity';
import { AiPlanCounts } from '../../ai/AiPlanCounts';
import { AiSuggestions } from '../../ai/AiSuggestions';
import { AiTypeUtils } from '../../ai/AiTypeUtils';

/** What an AI model has suggested. */
export function AiOrderLines({ content }: { content: AiOrderRecordEntity }) {
  const code = AiTypeUtils.getCodeByPayType(content.aiType);
  return (
    <div className="flex flex-col gap-6 border-line border-b-[0.5px] py-10 font-medium text-15">
      {code === 'combo' && <p>解锁选项：</p>}
      {content.picks.map((pick, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a pick is its place
        <Pick key={i} pick={pick} />
      ))}
      {code === 'planCnt' && content.picks.map(pick => <AiPlanCounts key={pick.id} match={pick} />)}
    </div>
  );
}

function Pick({ pick }: { pick: AiMatchEntity }) {
  const { homeName, homeScore90, guestScore90, guestName } = pick;
  const score = homeScore90 === null || guestScore90 === null ? 'vs' : `${homeScore90}:${guestScore90}`;
  return (
    <>
      <p>{[homeName, score, guestName].join(' ')}</p>
      <p className="flex flex-wrap gap-x-6 font-normal">
        选项建议：
        <AiSuggestions match={pick} />
      </p>
    </>
  );
}
