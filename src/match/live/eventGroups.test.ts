/*
 * Checks how events are filtered and grouped, with each group drawn as one short string.
 */
import { expect, test } from 'vitest';
import { ZqMatchEventEntity } from '../ZqMatchEventEntity';
import { groupEvents } from './eventGroups';

/**
 * A group without a mark begins with a space, because its null mark becomes an empty string.
 */
const draw = (events: object[], goalsOnly = false) =>
  groupEvents(
    events.map(event => new ZqMatchEventEntity(event)),
    goalsOnly,
  ).map(({ mark, time, rows }) => [mark ?? '', time, ...rows.map(({ kind, text }) => `${kind}${text}`)].join(' '));

test('events of one minute stand together, but a mark stands alone', () => {
  const events = [
    { kind: 1, eventTime: '45', playerCh: '甲' },
    { kind: 3, eventTime: '45', playerCh: '乙' },
    { kind: 53, eventTime: '45', halfScore: '1-0' },
    { kind: 4, eventTime: '50' },
    { kind: 53, halfScore: '半场 1-0' },
    { kind: 5, eventTime: '90' },
    { kind: 1, eventTime: '90', playerCh: '丙' },
    { kind: 5, allScore: '结束 2-0' },
  ];
  // Kind 4 is not drawn. The goal at 90 opens its own group, since a mark takes no rows, and a
  // mark without a minute shows its score.
  expect(draw(events)).toEqual([' 45 1甲 3乙', '53 45', '53 半场 1-0', '5 90', ' 90 1丙', '5 结束 2-0']);
  expect(draw(events, true)).toEqual([' 45 1甲', '53 45', '53 半场 1-0', '5 90', ' 90 1丙', '5 结束 2-0']);
});

// A single name serves both lines, being first and last at once.
test.each([
  ['↑甲↓乙', ' 60 110甲 111乙'],
  ['甲', ' 60 110甲 111甲'],
  [null, ' 60 110 111'],
])('a substitution of %j', (playerCh, expected) =>
  expect(draw([{ kind: 11, eventTime: '60', playerCh }])).toEqual([expected]),
);
