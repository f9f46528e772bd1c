import { expect, test } from 'vitest';
import { Choice } from './Choice';
import { Failure } from './Failure';
import { Loaded } from './Loaded';

test('the newest choice counts, and one without an answer goes back to what is on show', async () => {
  const answers: ((value: string | Failure) => void)[] = [];
  const list = new Loaded(() => new Promise<string | Failure>(resolve => answers.push(resolve)));
  const choice = new Choice('a', list.reload);
  const first = list.reload();
  answers[0]!('rows of a');
  await first;

  const quick = [choice.choose('b'), choice.choose('c')];
  answers[2]!('rows of c');
  answers[1]!('rows of b');
  await Promise.all(quick);
  expect([choice.value, choice.isAhead, list.value]).toEqual(['c', false, 'rows of c']);

  const failing = [choice.choose('d'), choice.choose('e')];
  expect([choice.value, choice.isAhead]).toEqual(['e', true]);
  for (const answer of answers.slice(3)) answer(new Failure());
  await Promise.all(failing);
  expect([choice.value, choice.isAhead, list.value]).toEqual(['c', false, 'rows of c']);
});

test('rows that come with a later question count as those of the choice, whose own answer is lost', async () => {
  const answers: ((value: string) => void)[] = [];
  const list = new Loaded(() => new Promise<string>(resolve => answers.push(resolve)));
  const choice = new Choice('a', list.reload);
  const chosen = choice.choose('b');
  const pulled = list.reload();
  answers[1]!('rows of b');
  await Promise.all([chosen, pulled]);
  expect([choice.value, choice.isAhead, list.value]).toEqual(['b', false, 'rows of b']);
});
