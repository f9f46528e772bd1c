import { explain, Failure } from '../../core/Failure';
import { invalidate } from '../../core/Load';
import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { waitFor } from '../../core/waitFor';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { NewsFloatWindow } from '../float/NewsFloatWindow';
import { PostApi } from './PostApi';

/** Takes back what the user has posted, and closes its page. */
export async function deletePost(id: number, page: Page) {
  if (!(await ConfirmDialog.alert('确定要删除吗？', { signal: page.signal }))) return;
  const answer = await waitFor(page.signal, explain('删除'), async () => {
    const answer = await PostApi.deletePost(id);
    // Also for those who have gone back, or of whom nobody knows whether it counts.
    invalidate();
    return answer;
  });
  // The last try may have been carried out without a reply.
  if (answer instanceof Failure && !answer.isGone) return;
  NewsFloatWindow.delNews(id);
  page.close();
  ToastUtils.show('删帖成功');
}
