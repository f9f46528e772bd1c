import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { oneAtATime } from '../../core/oneAtATime';
import { ToastUtils } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { RoundedButton } from '../../kit/RoundedButton';
import { User } from '../User';

/** Before and after a follow. */
const looks = {
  filled: ['bg-brand text-white', 'bg-[#f2f2f2] text-faint'],
  /** For coloured grounds. */
  outlined: ['border-[0.5px] border-brand bg-white', 'bg-[#f2f2f2] text-faint'],
  /** For dark grounds. */
  white: ['border-[0.5px] border-white text-white', 'border-[0.5px] border-white/60 text-white/60'],
  thin: ['border-[0.5px] border-brand', 'border-[0.5px] border-faint text-faint'],
} as const;

/** What every button that follows can be told. */
export interface FollowOptions {
  look?: keyof typeof looks;
  /** Its size. */
  className?: string;
  /** Asked before a follow ends; null for no question. */
  question?: string | null;
  /** Told of each change. Until it has ended, further taps do nothing. */
  onChange?: (followed: boolean) => unknown;
}

interface Props extends FollowOptions {
  isFollowed: () => boolean;
  /** Whether it is known already. Until then the button can only follow. */
  isKnown?: (() => boolean) | undefined;
  /** Brings that up to date before a change. Whether it has. */
  refresh?: (() => Promise<boolean>) | undefined;
  /** Whether the server has followed, or ended it. */
  change: (follow: boolean) => Promise<boolean>;
}

async function toggle({ isFollowed, isKnown, refresh, change, question = '确认不再关注', onChange }: Props) {
  const canEnd = isKnown?.() ?? true;
  const failure = () => (isFollowed() ? '取消关注失败' : '关注失败');
  if (refresh && !(await ToastUtils.tellFailure(failure(), refresh))) return;
  const followed = isFollowed();
  if (followed && !canEnd) return;
  if (followed && question && !(await ConfirmDialog.alert(question))) return;
  if (!(await ToastUtils.tellFailure(failure(), () => change(!followed)))) return;
  ToastUtils.showDismiss(followed ? '取消关注成功' : '关注成功');
  await onChange?.(!followed);
}

/** Follows somebody or something, or ends that, and tells how it went. Guests get the login first. */
export const FollowToggle = observer((props: Props) => {
  const [tap] = useState(() => oneAtATime((props: Props) => User.needLogin(() => toggle(props))));
  const { look = 'filled', className = 'h-24 w-56' } = props;
  const followed = props.isFollowed();
  return (
    <RoundedButton
      className={`shrink-0 rounded-4 text-13 ${looks[look][followed ? 1 : 0]} ${className}`}
      onTap={() => void tap(props)}
    >
      {followed ? '已关注' : '关注'}
    </RoundedButton>
  );
});
