import { observer } from 'mobx-react-lite';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { HtmlView } from '../../kit/HtmlView';
import { RoundedButton } from '../../kit/RoundedButton';
import { DraggableSheet } from '../../kit/sheet/DraggableSheet';
import { onEvent } from '../../platform/analytics';
import { lifecycle } from '../../platform/lifecycle';
import type { AppVersionEntity } from '../../resources/AppVersionEntity';
import { updates } from './updates';

interface Props {
  info: AppVersionEntity;
  /** The version that runs. */
  version: string;
  /** Tells whether the sheet has done its work. */
  onUpdate: () => Promise<boolean>;
}

const Sheet = observer(({ info, version, onUpdate }: Props) => {
  const page = usePage();
  const forced = (info.force ?? 0) > 0;

  async function update() {
    onEvent('sjtk', { sjtk: '0' });
    if (await onUpdate()) page.close();
  }

  function exit() {
    onEvent('sjtk', { sjtk: '1' });
    lifecycle.exit();
  }

  return (
    <DraggableSheet title="发现新版本" className="rounded-t-8 px-20">
      <div className="flex h-40 shrink-0 items-center">
        {!forced && (
          <button type="button" aria-label="关闭" className="touch-40" onClick={() => page.close()}>
            <AssetImage name="close.png" width={24} />
          </button>
        )}
      </div>
      <h2 className="mb-8 truncate font-medium text-18">发现新版本 {info.latestVersion}</h2>
      <p className="mb-16 self-start rounded-10 bg-[#f2f2f2] px-6 py-2 text-10 text-sub">当前版本v{version}</p>
      <div className="h-84 overflow-y-auto overscroll-contain">
        <HtmlView html={info.updateDesc ?? ''} className="[&_p]:mb-2" />
      </div>
      <div className="flex shrink-0 gap-16 py-20">
        {forced && (
          <RoundedButton className="h-44 flex-1 rounded-8 border border-brand text-16" onTap={exit}>
            退出应用
          </RoundedButton>
        )}
        <RoundedButton className="h-44 flex-1 rounded-8 bg-brand text-16 text-white" onTap={update}>
          {updates.apkPath ? '立即更新' : '立即下载'}
        </RoundedButton>
      </div>
    </DraggableSheet>
  );
});

export const AppUpdateSheet = {
  /** Offers a new version. Only the buttons close the sheet, and no alert covers it. */
  show: (props: Props) => pages.popup('sheet', () => <Sheet {...props} />, { dismissible: false, alerts: false }),
};
