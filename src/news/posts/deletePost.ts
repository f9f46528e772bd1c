import { Failure } from '../../core/Failure';
import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { doOnce } from '../../server/doOnce';
import { ArticleApi } from '../article/ArticleApi';
import { NewsFloatWindow } from '../float/NewsFloatWindow';
import { PostApi } from './PostApi';

/** Takes back what the user has posted, and closes its page. */
export async function deletePost(id: number, page: Page) {
  if (!(await ConfirmDialog.alert('确定要删除吗？', { signal: page.signal }))) return;
  const isGone = await doOnce({
    verb: '删除',
    what: `post ${id}`,
    async isDone() {
      const news = await ArticleApi.getNews2(id, null, { quiet: true });
      return news instanceof Failure && (news.isGone || news);
    },
    send: () => PostApi.deletePost(id),
  });
  if (!isGone) return;
  NewsFloatWindow.delNews(id);
  page.close();
  ToastUtils.show('删帖成功');
}
