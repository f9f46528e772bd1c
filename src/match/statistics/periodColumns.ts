import type { BbMatchDetailEntity, LqPeriodScore } from '../detail/BbMatchDetailEntity';

const quarters = ['一', '二', '三', '四'];
const halves = ['上半场', '下半场'];

/** The periods that have begun, and those that are still to come. */
export function periodColumns({
  scoreArray,
  periodCount,
  regularPeriods,
}: BbMatchDetailEntity): readonly LqPeriodScore[] {
  const names = periodCount === 2 ? halves : quarters;
  const toCome = Math.max(0, regularPeriods - scoreArray.length);
  return [
    ...scoreArray,
    ...Array.from({ length: toCome }, (_, i) => ({
      name: names[scoreArray.length + i] ?? '-',
      homeScore: null,
      awayScore: null,
    })),
  ];
}
