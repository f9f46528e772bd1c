import { expect, test } from 'vitest';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';

const kinds = { league: 3, team: 4, match: 5 };

test.each([
  ['云岭', kinds.match],
  ['云岭', kinds.team],
  // By the short name and by the whole one.
  ['阿尔超', kinds.league],
  ['阿尔瓦尼亚足球', kinds.league],
])('all that is found for %s in the tab %i shows the word', async (word, type) => {
  const backend = new Backend({ now: () => new Date(2026, 2, 5, 20, 30).getTime() });
  const { d } = await call(backend, '/info/app-search/query', { type, word });
  expect(d[0].list.length).toBeGreaterThan(0);
  for (const { name, homeName, awayName } of d[0].list) expect([name, homeName, awayName].join()).toContain(word);
});
