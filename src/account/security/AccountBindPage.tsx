import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { useController } from '../../core/PageStackView';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { SettingCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { WaitingCard } from '../../kit/settings/WaitingCard';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { LoginFirst } from '../LoginFirst';
import { SocialLinks } from './SocialLinks';

const apps = [
  { type: 1, name: '微信', authorise: () => container.find('SocialSdkService').onWechatLogin() },
  { type: 2, name: '微博', authorise: () => container.find('SocialSdkService').onWeiboLogin() },
  { type: 3, name: 'QQ', authorise: () => container.find('SocialSdkService').onQQLogin() },
];

/** Links the account to the user's accounts in social apps, which can then log in to it. */
export default observer(function AccountBindPage() {
  const links = useController(() => new SocialLinks());

  async function unbind(type: number) {
    if (await ConfirmDialog.alert('确定要解除绑定吗？')) await links.unbind(type);
  }
  return (
    <SettingsFrame title="账号关联" clear>
      <LoginFirst>
        <LoadingWidget load={links.list} data={false} loadingView={<WaitingCard rows={apps.length} />}>
          {() => (
            <SettingsCard>
              {apps.map(({ type, name, authorise }) => {
                const link = links.of(type);
                return (
                  <SettingCell
                    key={type}
                    title={`${link ? '解绑' : '绑定'}${name}账号`}
                    value={link ? link.name : '未绑定'}
                    onTap={link ? () => void unbind(type) : authorise}
                  />
                );
              })}
            </SettingsCard>
          )}
        </LoadingWidget>
      </LoginFirst>
    </SettingsFrame>
  );
});
