import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { oneAtATime } from '../../core/oneAtATime';
import { ToastUtils } from '../../core/ToastUtils';
import { atMost } from '../../core/wait';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { RoundedButton } from '../../kit/RoundedButton';
import { fades } from '../../kit/state/fades';
import { rememberUser } from '../../server/rememberUser';
import { type Outcome, tellChoice } from '../Toggles';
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
  /** Whether that is known already. Until then, a button that says 关注 can only follow. */
  isKnown?: (() => boolean) | undefined;
  /** Brings that up to date before a change, if it can. */
  refresh?: (() => Promise<unknown>) | undefined;
  /** Lets the server follow, or end that. */
  change: (follow: boolean) => Promise<Outcome>;
}

/** Runs what the user waits for. */
type Wait = <T>(action: () => Promise<T>) => Promise<T>;

async function toggle(
  { isFollowed, isKnown, refresh, change, question = '确认不再关注', onChange }: Props,
  wait: Wait,
) {
  const canEnd = isFollowed() || (isKnown?.() ?? true);
  const isSameUser = rememberUser();
  // Without an answer, what is known counts.
  if (refresh) await wait(() => atMost(2000, refresh()));
  if (!isSameUser()) return;
  const followed = isFollowed();
  if (followed && !canEnd) return;
  if (followed && question && !(await ConfirmDialog.alert(question))) return;
  const failed = followed ? '取消关注失败' : '关注失败';
  if ((await tellChoice(failed, () => wait(() => change(!followed)))) !== true) return;
  ToastUtils.showDismiss(followed ? '取消关注成功' : '关注成功');
  await onChange?.(!followed);
}

/** Follows somebody or something, or ends that, and tells how it went. Guests get the login first. */
export const FollowToggle = observer((props: Props) => {
  const [isBusy, setBusy] = useState(false);
  const [tap] = useState(() => {
    const wait: Wait = action => {
      setBusy(true);
      return action().finally(() => setBusy(false));
    };
    return oneAtATime((props: Props) => User.needLogin(() => toggle(props, wait)));
  });
  const { look = 'filled', className = 'h-24 w-56' } = props;
  const followed = props.isFollowed();
  return (
    <RoundedButton
      className={`shrink-0 rounded-4 text-13 ${fades} ${looks[look][followed ? 1 : 0]} ${className}`}
      busy={isBusy}
      onTap={() => void tap(props)}
    >
      {followed ? '已关注' : '关注'}
    </RoundedButton>
  );
});
