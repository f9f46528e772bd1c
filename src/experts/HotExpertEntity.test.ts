import { expect, test } from 'vitest';
import { rowsOf } from '../core/readRows';
import { HotExpertEntity } from './HotExpertEntity';

test('the experts of a league come under other names and are the same', () => {
  const [expert] = rowsOf(HotExpertEntity.fromJsonMatch)(
    [{ userId: '7', expertLogo: 'a.png', expertName: '老顾', tag: '5连红' }],
    '',
  );
  const same = new HotExpertEntity({ userId: '7', userLogo: 'a.png', userName: '老顾', value: '5连红' });
  expect(expert!.toJson()).toEqual(same.toJson());
});
