import { expect, test } from 'vitest';
import { basketballRemark } from './basketballRemark';
import { footballRemark } from './footballRemark';
import { MatchIntelligenceEntity } from './MatchIntelligenceEntity';
import { injuriesOf } from './MissingPlayers';

test('takes apart who is injured, and leaves out a line that tells too little', () => {
  const text = '林浩(后卫), 12场 膝伤 3球 缺阵\r\n陈宇 2场 停赛\n周凯(门将), 8场 手指骨折 0球 缺阵 四周';
  expect(injuriesOf(text, footballRemark)).toEqual([
    { name: '林浩后卫', state: '缺阵', tags: ['12场', '3球'], note: '膝伤' },
    { name: '周凯门将', state: '缺阵', tags: ['8场', '0球'], note: '手指骨折' },
  ]);
  expect(injuriesOf('林致远(- -)后卫 缺阵 膝伤 两周\n叶野(- -)前锋 缺阵', basketballRemark)).toEqual([
    { name: '林致远', state: '缺阵', tags: ['后卫'], note: '膝伤' },
  ]);
  expect(injuriesOf(null, footballRemark)).toEqual([]);
  expect(injuriesOf('', footballRemark)).toEqual([]);
});

test('tells both sides what speaks for neither', () => {
  const report = new MatchIntelligenceEntity({
    homeFavourable: '主场\n\n连胜',
    neutrality: '雨战',
    guestUnFavourable: '',
  });
  expect(report.pointsOn('home')).toEqual({ favourable: ['主场', '', '连胜'], neutral: ['雨战'], unfavourable: [] });
  expect(report.pointsOn('guest')).toEqual({ favourable: [], neutral: ['雨战'], unfavourable: [] });
});
