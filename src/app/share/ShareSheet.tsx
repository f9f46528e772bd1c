import { User } from '../../account/User';
import { ToastUtils } from '../../core/ToastUtils';
import { AssetImage } from '../../kit/AssetImage';
import { copy } from '../../kit/copy';
import { CancelRow } from '../../kit/sheet/CancelRow';
import { DraggableSheet } from '../../kit/sheet/DraggableSheet';
import { wechat } from '../../platform/wechat';
import { readShare, shareLink, shareThumb } from './share';

/** Passes a web page on. What it shares are the arguments that it opens with. */
export default function ShareSheet({ args }: { args: unknown }) {
  const data = readShare(args);
  const url = shareLink(data?.url, String(User.userInfo?.id ?? null));

  async function share(scene: 'chat' | 'moments') {
    const page = { title: data?.shownTitle ?? '', description: data?.shownContent ?? '', url };
    const shared = await wechat.share(scene, { ...page, thumb: () => shareThumb(data?.logo) });
    if (!shared) ToastUtils.show('当前设备不支持微信分享，请复制链接');
  }

  async function copyLink() {
    await copy(url, '已复制分享链接');
  }

  return (
    <DraggableSheet title="分享至" enableDrag>
      <p className="pt-14 pb-20 text-center text-faint">分享至</p>
      <div className="flex justify-evenly pb-24">
        <Target icon="share_wx.png" name="微信" onTap={() => share('chat')} />
        <Target icon="share_timeline.png" name="朋友圈" onTap={() => share('moments')} />
        <Target icon="share_clipboard.png" name="复制链接" onTap={copyLink} />
      </div>
      <CancelRow className="text-faint" />
    </DraggableSheet>
  );
}

const Target = ({ icon, name, onTap }: { icon: string; name: string; onTap: () => void }) => (
  <button type="button" className="flex w-80 flex-col items-center gap-4 text-12 text-faint" onClick={onTap}>
    <AssetImage name={icon} width={50} height={50} />
    {name}
  </button>
);
