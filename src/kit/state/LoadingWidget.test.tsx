import { renderToString } from 'react-dom/server';
import { expect, it } from 'vitest';
import { Loaded } from '../../core/Loaded';
import { LoadingWidget } from './LoadingWidget';

async function loaded<T>(value: T) {
  const load = new Loaded(async () => value);
  await load.reload();
  return load;
}

it.each([
  ['暂无数据', []],
  ['暂无数据', null],
  ['暂无数据', ''],
  ['content', [0]],
  ['content', { id: 0 }],
])('shows %s for %j', async (text, value) => {
  const view = <LoadingWidget load={await loaded(value)}>{() => 'content'}</LoadingWidget>;
  expect(renderToString(view)).toContain(text);
});

it.each([
  ['暂无数据', 0],
  ['暂无数据', true],
  ['暂无数据', undefined],
  ['content', 1],
  ['content', false],
  ['content', []],
])('shows %s where data is %j, whatever has come', async (text, data) => {
  const view = (
    <LoadingWidget load={await loaded('something')} data={data}>
      {() => 'content'}
    </LoadingWidget>
  );
  expect(renderToString(view)).toContain(text);
});
