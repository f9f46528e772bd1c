import { expect, test } from 'vitest';
import { Failure } from '../../core/Failure';
import { loadedPair } from './loadedPair';

test('shows what has come, and keeps it when a reload brings only the other', async () => {
  const failure = new Failure();
  let answers: [string | Failure, string | Failure] = [failure, failure];
  const pair = loadedPair(
    async () => answers[0],
    async () => answers[1],
  );
  const reload = async (...next: typeof answers) => {
    answers = next;
    const isLoaded = await pair.reload();
    return [isLoaded, pair.phase, pair.value];
  };
  expect(await reload(failure, failure)).toEqual([false, 'failed', null]);
  expect(await reload(failure, 'b')).toEqual([true, 'ready', [null, 'b']]);
  expect(await reload('a', failure)).toEqual([true, 'ready', ['a', 'b']]);
  expect(await reload(failure, failure)).toEqual([false, 'ready', ['a', 'b']]);
});
