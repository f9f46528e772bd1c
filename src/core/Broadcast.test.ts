import { expect, test } from 'vitest';
import { Broadcast } from './Broadcast';

test.each(['before', 'after'])('who leaves %s they listen hears nothing', async moment => {
  const leaving = new AbortController();
  const heard: string[] = [];
  const news = new Broadcast<string>();
  if (moment === 'before') leaving.abort();
  news.listen(message => heard.push(message), leaving.signal);
  leaving.abort();
  news.send('goal');
  await Promise.resolve();
  expect(heard).toEqual([]);
});
