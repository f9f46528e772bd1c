/*
 * Tests which tabs the home controller offers, which one is on show when they change, and how it
 * reads the parameters of a link. The answer for the person has to be queued in the backend before
 * the load or renewal that is to receive it, which is the order that open and the tests keep.
 */
import { expect, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { UserHomeController } from './UserHomeController';

async function open(record: object, params = {}) {
  const backend = answerInProcess();
  const answer = (d: object) =>
    backend.trouble.next('/user/app-user-home/userInfo', { body: JSON.stringify({ c: 200, d }) });
  const home = new UserHomeController('12', params);
  answer(record);
  await home.home.reload();
  return { home, answer };
}

const titles = (home: UserHomeController) => home.tabs.map(({ title }) => title).join();

// A switch gives a tab only when it is 1, so isArticle 2 adds none. A wanted key without a tab
// leads to index 0, as 'zq' does when there is only basketball.
test.each([
  ['nobody in particular', {}, {}, '全部', 0],
  ['a switch that is neither on nor off', { isArticle: 2, isFoot: 1 }, {}, '全部,足球专栏', 0],
  ['a link to a tab', { isArticle: 1, isPlanList: 1 }, { index: 'jihuadan' }, '全部,文章,足球计划单', 2],
  ['a link to a tab that is missing', { isFoot: 0, isBasket: 1 }, { index: 'zq' }, '全部,篮球专栏', 0],
  ['a link with a number from the server', { isFoot: 1 }, { index: 1 }, '全部,足球专栏', 0],
])('the tabs of %s', async (_, record, params, tabs, index) => {
  const { home } = await open(record, params);
  expect([titles(home), home.tabIndex]).toEqual([tabs, index]);
});

test('the tab on show stays when others come, and makes room for the first one when it goes', async () => {
  const { home, answer } = await open({ isPost: 1, isFoot: 1 });
  // Index 2 is football here. The controller remembers its key, not the index, so a tab that comes
  // in before it moves it to 3.
  home.showTab(2);
  answer({ isArticle: 1, isPost: 1, isFoot: 1 });
  await home.home.renew();
  expect([titles(home), home.tabIndex]).toEqual(['全部,文章,帖子,足球专栏', 3]);
  // Without football the search for its key gives -1, which the controller raises to 0.
  answer({ isPost: 1 });
  await home.home.renew();
  expect([titles(home), home.tabIndex]).toEqual(['全部,帖子', 0]);
});

test.each([
  [{}, 1],
  [{ type: '2' }, 2],
  [{ type: 'abc' }, 1],
])('with the parameters %o the id is of type %i', (params, type) => {
  expect(new UserHomeController('12', params).type).toBe(type);
});
