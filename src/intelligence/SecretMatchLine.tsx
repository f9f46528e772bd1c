import { formatedString, readTimeOrNull } from '../core/DateFormatUtils';
import { ResultStamp } from '../plans/ResultStamp';
import { sportOf } from '../sport/Sport';
import type { SecretInfoEntity } from './SecretInfoEntity';

/** Which match a report is about, and whether it was right. */
export function SecretMatchLine({ report }: { report: SecretInfoEntity }) {
  const kickOff = readTimeOrNull(report.matchTime);
  return (
    <div
      className={`relative mt-8 flex items-center gap-6 whitespace-nowrap rounded-5 bg-[#f5f7fa] pt-4 pb-5 pl-10 text-12 text-sub ${report.status === 1 ? 'pr-40' : 'pr-10'}`}
    >
      <span>[{sportOf(report.sportsId).short}]</span>
      {kickOff && <span>{formatedString(kickOff, 'MM/dd HH:mm')}</span>}
      <i className="h-10 w-[0.5px] shrink-0 bg-[#e0e1e5]" />
      <span>{report.leagueName ?? '未知联赛'}</span>
      <span className="truncate">{report.home ?? '主队未知'}</span>
      vs
      <span className="truncate">{report.away ?? '客队未知'}</span>
      <ResultStamp labelType="secret" status={report.status} className="-translate-y-1/2 absolute top-1/2 right-0" />
    </div>
  );
}
