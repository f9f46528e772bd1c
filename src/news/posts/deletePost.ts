import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { NewsFloatWindow } from '../float/NewsFloatWindow';
import { takeBack } from '../takeBack';
import { PostApi } from './PostApi';

/** Takes back what the user has posted, and closes its page. */
export async function deletePost(id: number, page: Page) {
  if (!(await ConfirmDialog.alert('确定要删除吗？', { signal: page.signal }))) return;
  if (!(await takeBack(page.signal, () => PostApi.deletePost(id)))) return;
  NewsFloatWindow.delNews(id);
  page.close();
  ToastUtils.show('删帖成功');
}
