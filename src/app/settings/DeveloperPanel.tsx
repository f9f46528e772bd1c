import { observer } from 'mobx-react-lite';
import type { Page } from '../../core/Page';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { copy } from '../../kit/copy';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { TitledBottomSheet } from '../../kit/sheet/TitledBottomSheet';
import { settings } from '../../platform/settings';
import { ApiClient } from '../../server/ApiClient';
import { CommonHeader } from '../../server/CommonHeader';
import { baseUrl, LocalStore } from '../../server/LocalStore';
import { AppDialogChecker } from '../popup/AppDialogChecker';
import { hint } from '../tips/hint';
import { useAppInfo } from './useAppInfo';

const servers = [
  { name: '开发', url: settings.otherApis.development },
  { name: '测试', url: settings.otherApis.test },
  { name: '生产', url: settings.apiUrl },
].filter(({ url }) => url);

const row = 'flex min-h-44 w-full items-center gap-8 text-left text-14';

async function copyToken() {
  if (await ConfirmDialog.alert('复制token?')) await copy(LocalStore.loginAuth?.token ?? '');
}

async function forget() {
  if (!(await ConfirmDialog.alert('清除一些缓存'))) return;
  hint.notifySetted = false;
  AppDialogChecker.showedLbts = [];
}

async function choose(url: string, page: Page) {
  if (!(await ConfirmDialog.alert(`更换base url ${url}`, { content: '需要重启生效' }))) return;
  LocalStore.baseUrl = url;
  page.close();
}

/** The tools of developers: the token, the headers, the errors, and the server that the app talks to after a restart. */
export const DeveloperPanel = observer(() => {
  const page = usePage();
  const { version, build } = useAppInfo();
  return (
    <TitledBottomSheet name="开发者工具">
      <div className="pb-[calc(16px+env(safe-area-inset-bottom))]">
        <div className={row}>
          <span className="flex-1">token</span>
          <Tool name="复制token" icon="my_copy.png" onTap={copyToken} />
        </div>
        <div className={row}>
          <span className="flex-1">
            更换baseUrl {version}({build})
          </span>
          <Tool name="请求头" icon="panel_info.png" onTap={CommonHeader.print} />
          <Tool name="错误列表" icon="panel_error.png" onTap={() => pages.push('/error')} />
          <Tool name="清除缓存" icon="trashcan.png" onTap={forget} />
        </div>
        {servers.map(({ name, url }) => (
          <button key={name} type="button" className={row} onClick={() => void choose(url, page)}>
            <span className={`flex-1 wrap-anywhere ${url === ApiClient.baseUrl ? 'text-brand' : ''}`}>
              {name} : {url}
            </span>
            {url === baseUrl() && <AssetImage name="check.png" width={20} alt="已选择" />}
          </button>
        ))}
      </div>
    </TitledBottomSheet>
  );
});

const Tool = ({ name, icon, onTap }: { name: string; icon: string; onTap: () => unknown }) => (
  <button type="button" aria-label={name} className="grid size-40 place-items-center" onClick={() => void onTap()}>
    <AssetImage name={icon} width={20} />
  </button>
);
