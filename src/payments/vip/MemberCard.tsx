/*
 * Shows the user's profile line with a pay button, and below it the packages to choose from.
 * VipCenterController holds the packages, the chosen index and the button text, and a tap on a
 * tile writes the index back to it. The packages' area shows a placeholder while they load and a
 * retry view when that fails. statusLine is a plain function called during MemberCard's render, so
 * the observer also tracks what it reads.
 */
import { observer } from 'mobx-react-lite';
import { AvatarNameLabel } from '../../account/AvatarNameLabel';
import { User } from '../../account/User';
import { rewriteTime } from '../../core/DateFormatUtils';
import { useFound } from '../../core/PageStackView';
import { Block } from '../../kit/Block';
import { RoundedButton } from '../../kit/RoundedButton';
import { FailedView } from '../../kit/state/FailedView';
import { goldButton } from './goldButton';
import { PackageTile } from './PackageTile';
import { VipCenterController } from './VipCenterController';

/** Until when the user is a member, or what to do about it. */
function statusLine() {
  // Its room is held until the profile has come.
  if (User.isLogin && !User.userInfo) return '\u00a0';
  // Without a login userInfo may be missing; the empty object then leaves both fields undefined,
  // which leads to the invitation to join.
  const { isVip, vipEndTime } = User.userInfo ?? {};
  // False unless isVip is exactly 1, so an end time left on a former member's profile is not
  // shown.
  const end = isVip === 1 && rewriteTime(vipEndTime, 'yyyy-MM-dd');
  return end ? `${end} 到期` : '开通会员，畅享权益';
}

/** The user, and the packages that open the membership. */
export const MemberCard = observer(() => {
  // The choice is a position in center.prices, not a package id: if the list is reordered, the
  // same index marks another package.
  const center = useFound(VipCenterController);
  return (
    <Block className="mx-8 mb-8 p-12">
      <div className="flex items-center justify-between gap-8">
        <AvatarNameLabel
          logo={User.userInfo?.avatar}
          userId={null}
          name={User.isLogin ? User.userInfo?.name : '登录/注册'}
          subtitle={statusLine()}
          avatarClass="size-52"
          nameClass="font-medium text-16"
          needJump={() => User.isLogin || void User.doLogin()}
        />
        <RoundedButton className={`h-32 w-84 shrink-0 text-14 ${goldButton}`} onTap={() => void center.toPay()}>
          {center.payText}
        </RoundedButton>
      </div>
      {/* The cards below stay where they are when the packages come. */}
      {center.vip.phase === 'loading' && <div className="shimmer mt-12 h-99 rounded-8 bg-line" />}
      {center.vip.phase === 'failed' && (
        <FailedView text={center.vip.failure?.text} onRetry={center.vip.reload} height={111} />
      )}
      {center.prices.length > 0 && (
        <div className="hide-bar mt-12 flex gap-8 overflow-x-auto overscroll-x-contain">
          {center.prices.map((price, i) => (
            <PackageTile key={price.id} price={price} chosen={i === center.index} onTap={() => (center.index = i)} />
          ))}
        </div>
      )}
    </Block>
  );
});
