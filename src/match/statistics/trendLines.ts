import { log } from '../../core/log';
import { integer, listOf } from '../../core/record';
import type { LqMatchTrendEntity } from '../detail/BbMatchDetailEntity';

/** By how much the home side leads after a number of minutes. */
export interface TrendPoint {
  minute: number;
  lead: number;
}

const periodsOf = listOf((minutes: unknown, key) => (Array.isArray(minutes) ? minutes : listOf(integer)(minutes, key)));

/** The trend from 0 on. Where a minute is missing, one line ends and another begins; where it can't be read, it ends. */
export function trendLines({ data, per }: LqMatchTrendEntity) {
  const lines: TrendPoint[][] = [[{ minute: 0, lead: 0 }]];
  const length = per ?? 0;
  try {
    for (const [period, leads] of periodsOf(JSON.parse(data ?? '[]'), 'trend').entries()) {
      for (let i = 0; i < length; i++) {
        const lead = leads[i];
        if (lead != null) lines.at(-1)!.push({ minute: period * length + i + 1, lead: integer(lead, 'trend') });
        else if (lines.at(-1)!.length) lines.push([]);
      }
    }
  } catch (error) {
    log('trend', error);
  }
  return lines.filter(line => line.length);
}
