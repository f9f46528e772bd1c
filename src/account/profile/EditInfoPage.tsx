/*
 * Shows the avatar, the nickname and the inviter of the user and leads to where they are changed.
 * The cards observe User.userInfo, so a change made on another page shows here without being
 * handed back. They stand inside LoginFirst.
 */
import { observer } from 'mobx-react-lite';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { Card } from '../../kit/Card';
import { useLoad } from '../../kit/list/useLoad';
import { NetworkImage } from '../../kit/NetworkImage';
import { SettingCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { onEvent } from '../../platform/analytics';
import { LoginFirst } from '../LoginFirst';
import { User } from '../User';
import { changeAvatar } from './changeAvatar';
import { needProfile } from './needProfile';

/** What the inviter page is told when it opens from here. */
const fromProfile = 1;

/** How the user shows to others, and who has invited them. */
export default function EditInfoPage() {
  return (
    <SettingsFrame title="编辑资料" clear>
      <LoginFirst>
        <AvatarCard />
        <NameCard />
      </LoginFirst>
    </SettingsFrame>
  );
}

const AvatarCard = observer(() => {
  const { signal } = usePage();
  // Loads the profile for both cards: the name and the inviter below come from the same
  // User.userInfo.
  useLoad(User.profile);
  return (
    <Card className="grid place-items-center py-20">
      <button
        type="button"
        className="flex flex-col items-center gap-10 text-14 text-sub"
        onClick={() => void changeAvatar(signal)}
      >
        <NetworkImage src={User.userInfo?.avatar} fallback="my_person.png" className="size-80 rounded-full" />
        点击更换头像
      </button>
    </Card>
  );
});

function editName() {
  onEvent('wode_pd_xgnc', { wode_pd_xgnc: '0' });
  void pages.push('/my/editName');
}

const NameCard = observer(() => {
  const { signal } = usePage();
  // A profile that isn't there yet and a field that is missing both end up as null, which the
  // comparisons below rely on.
  const { name, channelPromotion = null, channelAddDays = null } = User.userInfo ?? {};
  const days = channelAddDays ?? 0;
  const isOpen = channelPromotion === null && (channelAddDays === null || days > 0);
  // With no inviter, 5 days show "您还有5天可绑定邀请人" and the cell can be tapped; 0 days show that the
  // time is over and the cell is dead. Null days show nothing, yet leave it open. A known inviter
  // takes the place of this text and closes the cell.
  const openDays = channelAddDays === null ? '' : days > 0 ? `您还有${days}天可绑定邀请人` : '绑定邀请人时间已过';

  async function bindInviter() {
    // Waits for the profile first and stays here if needProfile says no.
    if (await needProfile(signal)) void pages.push('/my/inviter', { args: fromProfile });
  }
  return (
    <SettingsCard>
      <SettingCell title="用户昵称" value={name} onTap={editName} />
      <SettingCell title="邀请人" value={channelPromotion ?? openDays} {...(isOpen && { onTap: bindInviter })} />
    </SettingsCard>
  );
});
