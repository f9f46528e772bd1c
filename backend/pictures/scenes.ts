import { drawIcon } from '../../art/drawIcon.ts';
import { Random } from '../world/Random.ts';
import { face } from './avatar.ts';
import { motif } from './motifs.ts';
import { font, ground, svg } from './svg.ts';

const person = (number: number, x: number, y: number, radius: number) => face(new Random(number, 'face'), x, y, radius);

const icon = (name: string, x: number, y: number, size: number, color: string) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2})">${drawIcon({ icon: name, size, color, stroke: 2 })}</g>`;

const names = ['陈锐', '周岩', '林浩', '许承远', '顾一鸣', '沈川', '方骁', '罗斯维尔', '秦牧'];

/** A screenshot of a line-up whose right side is cut off, as somebody sends it who complains of that. */
function cutLineup(width: number, height: number) {
  const players = names.map((name, i) => {
    const [x, y] = [width * (0.2 + 0.37 * (i % 3)), 100 + ((height - 90) / 3) * Math.floor(i / 3)];
    return `<circle cx="${x}" cy="${y}" r="24" fill="#E0402D" stroke="#fff" stroke-width="3"/>
      <text x="${x}" y="${y + 9}" font-size="24" font-weight="700">${i + 2}</text><text x="${x}" y="${y + 52}" font-size="22">${name}</text>`;
  });
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="#2e8b4a"/><path d="M${width} 60H20V${height - 14}H${width}" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="3"/>
    <rect width="${width}" height="44" fill="#fff"/><text x="${width / 2}" y="32" font-size="24" text-anchor="middle" fill="#333" ${font}>阵容</text>
    <g fill="#fff" text-anchor="middle" ${font}>${players.join('')}</g>`,
  );
}

/** Pictures of one place each. What belongs to the first two is written over their lower third. */
export const scenes = {
  /** What members get: with their crown a present of plans. */
  freePlans: svg(
    718,
    240,
    `${ground('#3A2A1C', '#8A5A1E')}<g fill="#fff" fill-opacity=".08"><circle cx="359" cy="92" r="250"/><circle cx="359" cy="92" r="150"/></g>
    ${motif('clipboard', 195, 96, 0.72)}${motif('crown', 359, 92, 0.98)}${motif('gift', 523, 96, 0.72)}`,
  ),

  /** Those who are heard. */
  experts: svg(
    750,
    350,
    `${ground('#C8322B', '#F0784A')}<g fill="#fff" fill-opacity=".1"><circle cx="375" cy="125" r="280"/><circle cx="375" cy="125" r="170"/></g>
    ${person(3, 205, 140, 56)}${person(6, 545, 140, 56)}${person(9, 375, 122, 84)}${motif('chart', 80, 104, 0.55)}${motif('bubbles', 672, 104, 0.55)}`,
  ),

  lineup: cutLineup(400, 720),
  wideLineup: cutLineup(720, 400),

  /** Where picture and name are changed. */
  profile: svg(
    690,
    400,
    `<rect width="690" height="400" fill="#EAF0F8"/><rect x="75" y="44" width="540" height="400" rx="24" fill="#fff"/>
    <g font-size="30" fill="#333" ${font}><text x="115" y="145">头像</text><text x="115" y="262">昵称</text><text x="115" y="352">简介</text>
    <g fill="#999" text-anchor="end"><text x="525" y="262">老球迷</text><text x="525" y="352">看球二十年</text></g></g>
    <path d="M115 206H575M115 300H575" stroke="#EDEFF3" stroke-width="3"/>${person(5, 500, 132, 46)}
    <circle cx="540" cy="168" r="20" fill="#E0402D"/>${icon('camera', 540, 168, 22, '#fff')}${icon('chevron-right', 560, 252, 28, '#bbb')}${icon('chevron-right', 560, 342, 28, '#bbb')}`,
  ),
};
