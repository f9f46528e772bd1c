import { anything } from '../../core/args';
import { log } from '../../core/log';
import { integer, listOf } from '../../core/record';
import type { LqMatchTrendEntity } from '../detail/BbMatchDetailEntity';

/** By how much a side leads after a number of minutes: the guests above 0, the home side below. */
export interface TrendPoint {
  x: number;
  y: number;
}

const list = listOf(anything);

/** The trend from 0 on, as far as it can be read. Where a minute is missing, one line ends and another begins. */
export function trendLines({ data, per }: LqMatchTrendEntity) {
  const lines: TrendPoint[][] = [[{ x: 0, y: 0 }]];
  const length = per ?? 0;
  try {
    for (const [period, leads] of list(JSON.parse(data ?? '[]'), 'trend').entries()) {
      const minutes = list(leads, 'period');
      for (const [minute, lead] of minutes.slice(0, length).entries()) {
        // The server tells the lead of the home side.
        if (lead === null) lines.push([]);
        else lines.at(-1)!.push({ x: period * length + minute + 1, y: 0 - integer(lead, 'lead') });
      }
      if (minutes.length < length) lines.push([]);
    }
  } catch (error) {
    log('trend', error);
  }
  return lines.filter(line => line.length);
}
