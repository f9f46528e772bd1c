import { SecretInfoCell } from '../src/intelligence/SecretInfoCell';
import { SecretInfoEntity } from '../src/intelligence/SecretInfoEntity';
import { FeatureSwitches } from '../src/resources/FeatureSwitches';
import type { Samples } from './KitPage';

void FeatureSwitches.init();

const locked = {
  canRead: false,
  sportsId: 1,
  matchId: 1,
  leagueName: '英超',
  home: '切尔西',
  away: '阿森纳',
  dcNo: '105',
  timeShow: '周四 20:00',
  matchTime: '2026-03-05 20:00:00',
  publishTime: '2026-03-05 09:30:00',
};
const readable = {
  ...locked,
  canRead: true,
  title: '切尔西主力前锋回归在即，阿森纳客场作战或变阵三中卫',
  content: '<p>随队记者透露，<strong>切尔西</strong>在赛前训练中演练了新的战术，主教练对球队的状态表示满意。</p>',
  status: 1,
  freeTime: '2026-03-05 14:00:00',
  image: '/pictures/banner/3.svg',
  odds: {
    firstOdds: [
      { i: 's', o: '1.9', st: 0 },
      { i: 'p', o: '3.2', st: 0 },
      { i: 'f', o: '4.1', st: 0 },
    ],
    realOdds: [
      { i: 's', o: '2.0', st: 1 },
      { i: 'p', o: '3.2', st: 0 },
      { i: 'f', o: '4.05', st: 2 },
    ],
  },
};
const basketball = { ...readable, sportsId: 2, home: '布莱顿与霍夫阿尔比恩', away: '伍尔弗汉普顿流浪者', odds: null };

const cell = (fields: object) => <SecretInfoCell entity={new SecretInfoEntity(fields)} className="m-8" />;

export default {
  SecretInfoCell: () => (
    <div className="bg-ground py-4">
      {cell(locked)}
      {cell(readable)}
      {cell(basketball)}
      <SecretInfoCell lockCount={3} inMatch className="m-8" />
    </div>
  ),
} satisfies Samples;
