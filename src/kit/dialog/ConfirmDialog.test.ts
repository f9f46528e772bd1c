/*
 * Checks how the promise of a ConfirmDialog ends when the dialog is closed through the page stack
 * instead of its buttons, and whether a change of login in between makes a yes void.
 */
import { expect, test } from 'vitest';
import { pages } from '../../core/pages';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { ConfirmDialog } from './ConfirmDialog';

test('a dialog ignores the back key and answers once', async () => {
  const answer = ConfirmDialog.alert('确认不再关注');
  const dialog = pages.top!;
  pages.back();
  expect(pages.top).toBe(dialog);

  dialog.close(true);
  dialog.close(false);
  expect(await answer).toBe(true);
  expect(pages.top).toBeUndefined();
});

test('a dialog that something else closes counts as refused', async () => {
  const answer = ConfirmDialog.single('确定');
  pages.pop();
  expect(await answer).toBe(false);
});

test.each([
  ['somebody else', 'bert', false],
  ['the same user', 'anna', true],
])('below an open question, a login of %s decides whether a yes counts', async (_, userId, isAgreed) => {
  LocalStore.loginAuth = new LoginAuth({ userId: 'anna' });
  const answer = ConfirmDialog.alert('您确定注销账号吗？');
  // The user is gone for a moment, but only whoever is logged in at the time of the answer is
  // compared with the one asked.
  LocalStore.loginAuth = null;
  LocalStore.loginAuth = new LoginAuth({ userId });
  pages.top!.close(true);
  expect(await answer).toBe(isAgreed);
});
