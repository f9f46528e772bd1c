import { expect, test } from 'vitest';
import { pages } from '../../core/pages';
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
