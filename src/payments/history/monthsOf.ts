import { rewriteTime } from '../../core/DateFormatUtils';
import type { CoinRecordEntity } from './CoinRecordEntity';

export interface Month {
  key: string;
  title: string;
  rows: CoinRecordEntity[];
}

/** Groups records by month in the order in which they come. One without a time stays with the record before it. */
export function monthsOf(records: readonly CoinRecordEntity[]) {
  const months: Month[] = [];
  for (const record of records) {
    const last = months.at(-1);
    const title = rewriteTime(record.createTime, 'y年M月') ?? last?.title ?? '';
    if (last?.title === title) last.rows.push(record);
    else months.push({ key: `${months.length} ${title}`, title, rows: [record] });
  }
  return months;
}
