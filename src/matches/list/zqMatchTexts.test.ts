import { expect, test } from 'vitest';
import { ZqListEntity } from '../ZqListEntity';
import { cornerText, halfText, noteOf } from './zqMatchTexts';

const played = { status: '7', homeName: '红队', guestName: '蓝队', homeScore90: 1, guestScore90: 1 };

test.each([
  [{ neutrality: 1, locationCn: '东湖球场' }, '中立场：东湖球场'],
  [{ neutrality: 1, locationCn: '' }, '中立场'],
  [{ neutrality: 0, locationCn: '东湖球场' }, ''],
  [{ ...played, homeScoreOt: 3, guestScoreOt: 2, neutrality: 1 }, '90分钟[1-1]  120分钟[3-2]  红队胜出'],
  [
    { ...played, homeScoreOt: 2, guestScoreOt: 2, homeScorePk: 3, guestScorePk: 4 },
    '90分钟[1-1]  120分钟[2-2]  点球[3-4]  蓝队胜出',
  ],
  [
    { ...played, homeScoreOt: 0, guestScoreOt: 4, homeScorePk: 4, guestScorePk: 3 },
    '90分钟[1-1]  120分钟[0-4]  点球[4-3]  红队胜出',
  ],
  [{ ...played, homeScoreOt: 2, guestScoreOt: 2 }, '90分钟[1-1]  120分钟[2-2]'],
  [{ ...played, homeScoreOt: 2 }, ''],
  [{ ...played, status: '5', homeScoreOt: 2, guestScoreOt: 1 }, ''],
])('the note of %j', (match, expected) => expect(noteOf(new ZqListEntity(match)).join('')).toBe(expected));

test('a value of one side alone is left out', () => {
  const match = new ZqListEntity({ homeScoreHalf: 1, guestScoreHalf: 0, homeCorner: 3 });
  expect([halfText(match), cornerText(match)]).toEqual(['半:1-0', '']);
});
