import { expect, test } from 'vitest';
import { PlanFormItemEntity } from './PlanFormIssueEntity';
import { PlanFormViewModel } from './PlanFormViewModel';

const brief = { homeName: '切尔西', guestName: '阿森纳', matchTime: '2026-03-05 19:35:00' };

test('draws an issue as a table of its stages, each match with what was recommended', () => {
  const options = [
    { i: 's', n: '主胜', s: 1, r: 1 },
    { i: 'p', n: '平局', s: 2, r: 0 },
    { i: 'f', n: '客胜', s: 0, r: 0 },
  ];
  const items = [
    {
      stage: 2,
      matchBries: [
        { ...brief, matchId: 1, sportsId: 1, jcMatchNo: '周四001' },
        { ...brief, matchId: 2, sportsId: 2, matchTime: '' },
      ],
      itemShow: [
        { matchId: 1, playType: 1001, spf: { list: options } },
        { matchId: 1, playType: 1003, bf: { list: options } },
        { matchId: 2, playType: 2003, lqDx: [{ list: [{ n: '大分', s: 1 }] }, {}, { list: [{ n: '小分', s: 1 }] }] },
      ],
    },
    { stage: 1 },
  ];
  const { lines } = new PlanFormViewModel(items.map(item => new PlanFormItemEntity(item)));
  expect(lines).toEqual([
    { stage: '一', matches: [] },
    {
      stage: '二',
      matches: [
        {
          date: '03-05',
          lotteryNo: '周四001 ',
          teams: ['切尔西', '阿森纳'],
          picks: [
            { text: '主胜', hit: true },
            { text: '平局', hit: false },
          ],
        },
        {
          date: '',
          lotteryNo: '',
          teams: ['阿森纳', '切尔西'],
          picks: [
            { text: '大分', hit: false },
            { text: '小分', hit: false },
          ],
        },
      ],
    },
  ]);
});
