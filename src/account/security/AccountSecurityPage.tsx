import { observer } from 'mobx-react-lite';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { useLoad } from '../../kit/list/useLoad';
import { SettingCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { doOnce } from '../../server/doOnce';
import { LoginFirst } from '../LoginFirst';
import { User } from '../User';

/** What belongs to the account itself. Closes with true when the user has cancelled it. */
export default function AccountSecurityPage() {
  return (
    <SettingsFrame title="账号与安全" clear>
      <LoginFirst>
        <Account />
      </LoginFirst>
    </SettingsFrame>
  );
}

const Account = observer(() => {
  const page = usePage<unknown, boolean>();
  useLoad(User.profile);
  return (
    <>
      <SettingsCard>
        <SettingCell title="手机号" value={User.securityPhoneNumber} />
        <SettingCell
          title="实名认证"
          value={User.userInfo?.isVerified ? '已认证' : '未认证'}
          onTap={() => void pages.push('/my/accountVerify')}
        />
        <SettingCell title="账号关联" value="使用第三方账号快速登录" onTap={() => void pages.push('/my/accountBind')} />
      </SettingsCard>
      <SettingsCard>
        <SettingCell title="账号注销" onTap={() => void cancelUser(page)} />
      </SettingsCard>
    </>
  );
});

const cancelUser = oneAtATime(async (page: Page<unknown, boolean>) => {
  const content = '注销账号后个人数据将会被全部删除，请问您确认注销账号吗？';
  if (!(await ConfirmDialog.alert('您确定注销账号吗？', { content }))) return;
  const isGone = await doOnce({
    verb: '注销',
    // The login ends with the account, as any call tells. To cancel it twice does no harm.
    async isDone() {
      await User.profile.look();
      return !User.isLogin;
    },
    send: User.cancelAccount,
  });
  if (isGone) page.close(true);
});
