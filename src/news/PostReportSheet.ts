import { Failure } from '../core/Failure';
import { ToastUtils } from '../core/ToastUtils';
import { OptionSheet } from '../kit/sheet/OptionSheet';
import { NewsApi, supports } from './NewsApi';

const reasons = ['淫秽色情', '营销广告', '网络暴力', '违法信息', '虚假谣言'];

export const PostReportSheet = {
  /** Lets the user tell the server what is wrong with a post. */
  async reportPost(id: number) {
    const reason = reasons[(await OptionSheet.show(reasons)) ?? -1];
    if (!reason) return;
    if (!((await NewsApi.newsSupport(id, supports.report, reason)) instanceof Failure)) ToastUtils.show('举报成功');
  },
};
