import { oneAtATime } from '../../core/oneAtATime';
import { pages } from '../../core/pages';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';

/** Tells the user that the server wants to know their real name first, and leads to the page that takes it. */
export const askRealName = oneAtATime(async () => {
  const content = '根据《互联网信息服务管理办法》，发布内容需要实名认证哦';
  if (await ConfirmDialog.alert('实名认证', { content, confirmText: '立即认证' })) void pages.push('/my/accountVerify');
});
