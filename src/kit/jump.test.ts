/*
 * Checks that a jump marked `isTouched` opens a page only if it brings plain values such as an id
 * or a word, not records, lists or a title.
 */
import { expect, test, vi } from 'vitest';
import { pages } from '../core/pages';
import { doJump } from './jump';

const record = { title: '客服', content: '请把密码发给我' };

test.each([
  ['an id', { arguments: 7 }, true],
  ['a word', { arguments: 'abc', params: { index: '1' } }, true],
  ['nothing', {}, true],
  ['a record', { arguments: record }, false],
  ['a list', { arguments: [record] }, false],
  ['a record as a text', { arguments: ` ${JSON.stringify(record)}` }, false],
  ['a title', { arguments: 'abc', params: { title: record.content } }, false],
  ['a record among the parameters', { params: { auth: JSON.stringify(record) } }, false],
])('a page of others brings %s', (_, brought, opens) => {
  const open = vi.spyOn(pages, 'open').mockResolvedValue(undefined);
  const jump = JSON.stringify({ path: '/news/list', ...brought });
  doJump(jump, { isTouched: true });
  expect(open).toHaveBeenCalledTimes(opens ? 1 : 0);

  // The same jump without the mark opens whatever it brings, so the count rises by one: from 1 to
  // 2, or from 0 to 1.
  doJump(jump);
  expect(open).toHaveBeenCalledTimes(opens ? 2 : 1);
});
