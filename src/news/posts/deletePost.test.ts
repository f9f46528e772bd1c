import { expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Loaded } from '../../core/Loaded';
import { Page } from '../../core/Page';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { deletePost } from './deletePost';

test('lists are out of date also when the user has gone back before a post was deleted', async () => {
  const { trouble } = answerInProcess();
  vi.spyOn(ConfirmDialog, 'alert').mockResolvedValue(true);
  trouble.next('/info/app-publish-do/deletePost', { delay: 20 });
  const posts = new Loaded(async () => [], { personal: true });
  await posts.look();
  const page = new Page('page', '/post/detail');
  const deletion = deletePost(1, page);
  await vi.waitFor(() => expect(ConfirmDialog.alert).toHaveBeenCalled());
  page.close();
  await deletion;
  expect(posts.isDue).toBe(false);
  await vi.waitUntil(() => posts.isDue);
});
