import { readTimeOrNull } from '../core/DateFormatUtils';
import { MatchLine } from '../plans/MatchLine';
import { ResultStamp } from '../plans/ResultStamp';
import type { SecretInfoEntity } from './SecretInfoEntity';

/** Which match a report is about, and whether it was right. */
export const SecretMatchLine = ({ report }: { report: SecretInfoEntity }) => (
  <div className={`relative mt-8 rounded-5 bg-[#f5f7fa] pt-4 pb-5 pl-10 ${report.status === 1 ? 'pr-40' : 'pr-10'}`}>
    <MatchLine
      sportsId={report.sportsId}
      kickOff={readTimeOrNull(report.matchTime)}
      league={report.leagueName}
      names={[report.home ?? '主队未知', report.away ?? '客队未知']}
      middle="vs"
    />
    <ResultStamp labelType="secret" status={report.status} className="-translate-y-1/2 absolute top-1/2 right-0" />
  </div>
);
