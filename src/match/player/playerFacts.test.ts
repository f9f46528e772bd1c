import { expect, test } from 'vitest';
import { figuresOf, profileOf } from './playerFacts';
import { ZqPlayerTechnicEntity } from './ZqPlayerTechnicEntity';

const body = { number: '9', height: '180', weight: '75' };

test.each([
  [{ ...body, positionCn: '前锋', age: '0' }, ['位置 前锋']],
  [{ ...body, age: '24' }, ['号码 9号', '年龄 24岁', '身高 180cm', '体重 75kg']],
  [{ positionCn: '', age: null, number: '9' }, ['号码 9号']],
])('the profile of %j', (fields, facts) =>
  expect(profileOf(new ZqPlayerTechnicEntity(fields)).map(fact => fact.join(' '))).toEqual(facts),
);

test.each([
  [{ passRate: 0.29 }, '传球成功率', '29%'],
  [{ passRate: 0.999 }, '传球成功率', '99%'],
  [{ passRate: 1 }, '传球成功率', '100%'],
  [{ playingTime: '-' }, '上场时间', '-'],
  [{ playingTime: '90' }, '上场时间', "90'"],
  [{ shots: 3 }, '射门(射正)', '3(-)'],
  [{}, '首发/替补', '替补'],
  [{ penaltySave: 1 }, '扑点', undefined],
  [{ penaltySave: 1, positionCn: '守门员' }, '扑点', '1'],
])('of %j the card tells %s as %s', (fields, label, value) => {
  const items = figuresOf(new ZqPlayerTechnicEntity(fields)).flatMap(([, items]) => items);
  expect(items.find(([name]) => name === label)?.[1]).toBe(value);
});
