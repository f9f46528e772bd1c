import type { Random } from '../../backend/world/Random.ts';

/** What nobody expects in a reply, an argument or the store. */
export const oddities: readonly unknown[] = [
  null,
  undefined,
  '',
  'x',
  '0',
  -1,
  1.5,
  1e15,
  true,
  [],
  {},
  [null],
  '<b>x',
  '{"c":200,"d":[',
  '足球👩‍👩‍👧'.repeat(99),
  'https://nowhere.test/x',
];

/** What has been spoilt before may only look like it. */
function isJson(text: string) {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

/** Puts oddities into a JSON value, also within the texts that hold JSON. What comes first in a list is on screen. */
export function spoil(value: unknown, random: Random): unknown {
  if (typeof value === 'string' && /^[{["]/.test(value) && isJson(value)) {
    return JSON.stringify(spoil(JSON.parse(value), random));
  }
  const fields = value instanceof Object && random.chance(0.95) ? (value as Record<string, unknown>) : {};
  const keys = Object.keys(fields).slice(0, 30);
  for (const key of keys) if (random.chance(3 / keys.length)) fields[key] = spoil(fields[key], random);
  return keys.length ? fields : structuredClone(random.pick(oddities));
}
