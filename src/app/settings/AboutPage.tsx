import { AssetImage } from '../../kit/AssetImage';
import { type Agreement, agreementUrl } from '../../kit/agreements';
import { Card } from '../../kit/Card';
import { openWeb } from '../../kit/openWeb';
import { SettingCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { AppConfig } from '../../resources/AppConfig';
import { useAppInfo } from './useAppInfo';

const agreements: readonly { title: string; page: Agreement }[] = [
  { title: '服务协议', page: 'serviceAgreement' },
  { title: '隐私政策', page: 'privacyPolicy' },
  { title: '用户充值协议', page: 'payPolicy' },
  { title: '自媒体服务用户协议', page: 'selfmediaPolicy' },
  { title: '未成年协议隐私保护协议', page: 'less18Policy' },
  { title: '第三方SDK共享个人信息清单', page: 'share' },
];

/** Which app this is, and what users agree to with it. */
export default function AboutPage() {
  const { name, version } = useAppInfo();
  const { channel } = AppConfig.current;
  return (
    <SettingsFrame title="关于我们" clear>
      <Card className="flex h-199 flex-col items-center justify-center">
        <AssetImage name="vtl_logo.png" width={80} height={80} />
        <p className="mt-12 h-28 font-bold text-20">{name}</p>
        <p className="text-13 text-faint">
          {version && `版本:${version}`}
          {channel && ` (${channel})`}
        </p>
      </Card>
      <SettingsCard>
        {agreements.map(({ title, page }) => (
          <SettingCell key={page} title={title} onTap={() => openWeb(agreementUrl(page))} />
        ))}
      </SettingsCard>
    </SettingsFrame>
  );
}
