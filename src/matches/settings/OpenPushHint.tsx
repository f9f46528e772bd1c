import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { AssetImage } from '../../kit/AssetImage';
import { RoundedButton } from '../../kit/RoundedButton';
import { notifications } from '../../platform/notifications';

/** Leads a user who gets no notifications to the settings of the system. */
export const OpenPushHint = {
  show: () => pages.popup('dialog', () => <Hint />, { dismissible: false }),
};

function Hint() {
  const page = usePage();

  function open() {
    page.close();
    if (!notifications.openSettings()) ToastUtils.show('当前设备无法打开系统设置');
  }

  return (
    <div
      role="dialog"
      aria-modal
      aria-label="打开推送消息"
      className="flex w-280 flex-col items-center rounded-10 bg-white px-16 pt-16 pb-24"
    >
      <button type="button" aria-label="关闭" className="touch-40 self-start" onClick={() => page.close()}>
        <AssetImage name="close.png" width={24} />
      </button>
      <AssetImage name="open_push_hint.png" width={180} height={132} />
      <h2 className="mt-18 font-medium text-16">打开推送消息</h2>
      <p className="mt-8 mb-20 text-14 text-faint">及时获取专家的最新方案</p>
      <RoundedButton className="h-44 w-full bg-brand text-16 text-white" onTap={open}>
        前往开启
      </RoundedButton>
    </div>
  );
}
