import type { League } from '../match/leagues.ts';

const colors = {
  up: { color: '#FFF1EF', tagColor: '#E0402D' },
  on: { color: '#EAF6F0', tagColor: '#29A878' },
  down: { color: '#EFF2F6', tagColor: '#8A98A8' },
};

/** How many of a league play for its title in the end. */
export const finalists = 16;

/** The places of a table that lead somewhere. They count from 1. */
export function zonesOf({ cup, level, up, down, knockOuts }: League, count: number) {
  if (cup) return up ? [{ begin: 1, end: up, name: '晋级', ...colors.on }] : [];
  if (knockOuts) return [{ begin: 1, end: finalists, name: '季后赛', ...colors.up }];
  return [
    ...(up ? [{ begin: 1, end: up, name: level === 'first' ? '冠军杯' : '升级', ...colors.up }] : []),
    ...(down ? [{ begin: count - down + 1, end: count, name: '降级', ...colors.down }] : []),
  ];
}
