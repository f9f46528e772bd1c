import { pages } from '../../core/pages';
import { ResultStamp } from '../../plans/ResultStamp';
import { sportOf } from '../../sport/Sport';
import type { ExpertRecordEntity } from './ExpertRecordEntity';
import { RecordCard } from './RecordCard';

const orDash = (text: string | null) => text || '-';

/** What the plans of an expert for one sport have brought lately. */
export const ExpertRecordCard = ({ record, sportsId }: { record: ExpertRecordEntity; sportsId: number }) => {
  const percent = Number.parseInt(record.backRatio ?? '', 10);
  return (
    <RecordCard
      title={`${sportOf(sportsId).name}战绩`}
      figures={[
        [orDash(record.redKeep), '当前状态'],
        [Number.isNaN(percent) ? '-' : `${percent}%`, `近${record.backRatioM ?? 'n'}场回报`],
        [orDash(record.redKeepHigh), '最高连红'],
      ]}
      results={(record.achievement ?? []).map(({ planId, status }, i) => ({
        key: planId ?? i,
        stamp: <ResultStamp labelType="viewpointRecord" status={status} width={28} fontSize={10} />,
        onTap: () => void pages.push('/expert/viewpoint', { args: planId }),
      }))}
    />
  );
};
