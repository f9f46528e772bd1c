import { beforeEach, expect, test, vi } from 'vitest';
import { MatchInfoEntity } from './MatchInfoEntity';

beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 5) }));

const score = { homeScore: '1', awayScore: '0' };
const matchTime = '2026-03-05 19:30:00';

test.each([
  [{ ...score, baseInfo: { status: 1, matchTime } }, '03-05 19:30'],
  [{ baseInfo: { status: 12, matchTime: '2027/03/05 19:30:00' } }, '2027-03-05 19:30'],
  [{ baseInfo: { status: 1, matchTime: '待定' } }, '待定'],
  [{ ...score, baseInfo: { status: 4, matchTime } }, '1 - 0'],
  [{ ...score, baseInfo: { status: 7, matchTime } }, '1 - 0'],
  [{ ...score, baseInfo: { status: 9, matchTime } }, '1 - 0'],
  [{ ...score, baseInfo: { status: 11, matchTime } }, 'VS'],
  [{ ...score, baseInfo: { status: 8, matchTime } }, 'VS'],
  [{ baseInfo: { status: 7 } }, 'VS'],
  [{}, 'VS'],
])('between the teams of %j', (info, expected) => expect(new MatchInfoEntity(info).centerTitle).toBe(expected));

const half = { homeHalfScore: '0', awayHalfScore: '0' };
const extra = { homeScoreOt: '0', awayScoreOt: '0' };
const shootOut = { homeScorePk: '4', awayScorePk: '3' };

test.each([
  [{ ...half, ...extra, ...shootOut, baseInfo: { status: 7 } }, ['半场0 - 0', '加时0 - 0 点球4 - 3']],
  [{ ...extra, ...shootOut }, ['加时0 - 0', '点球4 - 3']],
  [{ ...half, baseInfo: { status: 1 } }, []],
])('the other scores of %j', (info, expected) => expect(new MatchInfoEntity(info).scoreLines).toEqual(expected));
