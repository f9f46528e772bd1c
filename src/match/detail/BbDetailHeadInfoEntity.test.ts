import { addMinutes } from 'date-fns';
import { expect, test } from 'vitest';
import { formatedString } from '../../core/DateFormatUtils';
import { BbDetailHeadInfoEntity } from './BbDetailHeadInfoEntity';
import { basketballDetail } from './basketballDetail';

const half = { awayHalfScore: '52', homeHalfScore: '48' };

test.each([
  [{ statusId: 4, remainingTime: '07:12', ...half }, '第二节 07:12', null],
  [{ statusId: 5, remainingTime: '00:00', ...half }, '第二节完', '半场 52 - 48'],
  [{ statusId: 2, periodCount: 2, ...half }, '上半场', null],
  [{ statusId: 3, periodCount: 2, ...half }, '中场', '半场 52 - 48'],
  [{ statusId: 4, periodCount: 2, remainingTime: '20:00' }, '下半场 20:00', null],
  [{ statusId: 9, periodCount: 2, remainingTime: '02:10', ...half }, '加时', '半场 52 - 48'],
  [{ statusId: 7, periodCount: 2 }, '', null],
  [{ statusId: 15 }, '待定', null],
  [half, '', '半场 52 - 48'],
])('how the match %j stands', (json, status, halfScore) => {
  const head = new BbDetailHeadInfoEntity(json);
  expect([head.statusName + head.getRemainingTime, head.halfScore]).toEqual([status, halfScore]);
});

test.each([
  [null, true],
  [{ statusId: 1, matchTime: '2099-01-01 19:30:00' }, false],
  [{ statusId: 1, matchTime: '2020-01-01 19:30:00' }, true],
  [{ statusId: 1, matchTime: formatedString(addMinutes(new Date(), 20), 'yyyy-MM-dd HH:mm:ss') }, true],
  [{ statusId: 1 }, false],
  [{ statusId: 2 }, true],
  [{ statusId: 9 }, true],
  [{ statusId: 10 }, false],
])('whether the head %j is loaded again by itself', (json, expected) =>
  expect(basketballDetail.isOpen(json && new BbDetailHeadInfoEntity(json))).toBe(expected),
);
