import type { League } from '../match/leagues.ts';

const colors = {
  up: { color: '#FFF1EF', tagColor: '#E0402D' },
  /** This white means that the name has no ground. */
  on: { color: '#EAF6F0', tagColor: '#ffffff' },
  down: { color: '#EFF2F6', tagColor: '#8A98A8' },
};

/** The places of a table that lead somewhere. They count from 1. */
export function zonesOf({ cup, level, up, down }: League, count: number) {
  const first = cup ? { name: '晋级', ...colors.on } : { name: level === 'first' ? '冠军杯' : '升级', ...colors.up };
  return [
    ...(up ? [{ begin: 1, end: up, ...first }] : []),
    ...(down ? [{ begin: count - down + 1, end: count, name: '降级', ...colors.down }] : []),
  ];
}
