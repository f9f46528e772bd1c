import { ToastUtils } from '../core/ToastUtils';
import { settings } from '../platform/settings';
import { wechat } from '../platform/wechat';

/** Opens a chat with the customer service, or says that the device can't. */
export function openServiceChat() {
  const { company, url } = settings.serviceChat;
  if (!wechat.openServiceChat(company, url)) ToastUtils.show('当前设备无法打开微信客服');
}
