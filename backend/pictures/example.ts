/*
 * Looks up a model, gathers its picks from the last three days and draws them as rows of an SVG,
 * with two lines below that explain the colours. Options that hit are red, the others grey. An
 * unknown type gives undefined instead of a picture.
 */
import { combo, findModel, planCounts } from '../ai/models.ts';
import { picksOf } from '../ai/picks.ts';
import { scoreOf } from '../plans/matches.ts';
import { dayOf } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import { font, svg } from './svg.ts';

const rowHeight = 150;

/** How to read what a model says, told by matches of the last days that are over. */
export function example(world: World, type: number) {
  // A combo is made of picks, and the counts tell of the same matches.
  const model = findModel(type === combo ? 2 : type === planCounts ? 4 : type);
  if (!model) return undefined;
  const today = dayOf(world.now());
  // Yesterday comes first, so when there are more than four picks the older ones fall away.
  const picks = [1, 2, 3].flatMap(daysAgo => picksOf(world, model, today - daysAgo)).slice(0, 4);
  const rows = picks.map((pick, i) => {
    const { home, away } = scoreOf(pick.match);
    const { fixture } = pick.match;
    const options = pick.options.map(
      ({ option, odds, hit }) => `<tspan fill="${hit ? '#E0402D' : '#999'}" dx="14">${option} ${odds}</tspan>`,
    );
    return `<g transform="translate(30 ${110 + i * rowHeight})">
      <rect width="630" height="${rowHeight - 18}" rx="14" fill="#F7F9FC"/>
      <text x="24" y="52" font-size="28" fill="#333">${fixture.home.name} ${home} : ${away} ${fixture.away.name}</text>
      <text x="24" y="100" font-size="26" fill="#666">建议${options.join('')}</text>
    </g>`;
  });
  // Where the legend begins. Four picks give 130 + 4 * 150 = 730 and a picture 830 high; none give
  // 130 and 230, with title and legend alone.
  const end = 130 + picks.length * rowHeight;
  return svg(
    690,
    end + 100,
    `<rect width="690" height="${end + 100}" fill="#fff"/><g ${font}>
    <text x="30" y="66" font-size="34" font-weight="700" fill="#333">如何看懂模型选项</text>${rows.join('')}
    <text x="30" y="${end + 20}" font-size="26" fill="#E0402D">红色：赛果与选项一致</text>
    <text x="30" y="${end + 62}" font-size="26" fill="#999">灰色：赛果未出或与选项不一致</text></g>`,
  );
}
