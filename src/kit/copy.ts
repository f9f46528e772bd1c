import { ToastUtils } from '../core/ToastUtils';
import { copyText } from '../platform/clipboard';

/** Puts a text on the clipboard, and tells the user whether that has worked. */
export async function copy(text: string, told = '已复制') {
  ToastUtils.show((await copyText(text)) ? told : '复制失败');
}
