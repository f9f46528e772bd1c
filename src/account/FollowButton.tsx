import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { oneAtATime } from '../core/oneAtATime';
import { ToastUtils } from '../core/ToastUtils';
import { DialogUtils } from '../kit/dialog/DialogUtils';
import { RoundedButton } from '../kit/RoundedButton';
import { type Person, PersonFocus } from './PersonFocus';
import { User } from './User';

interface Props extends Person {
  /** What the record of the person says: 0 for not followed. */
  focus: number | null | undefined;
  /** White with a red border, for coloured grounds, until the person is followed. */
  outlined?: boolean;
  /** Its size. */
  className?: string;
  /** Told 1 after a follow and 0 after its end. */
  onChange?: (focus: number) => void;
}

const change = async (person: Person, followed: boolean, onChange: Props['onChange']) => {
  if (followed && !(await DialogUtils.alertQuery('确认不再关注'))) return;
  const done = await User.needLogin(() =>
    followed
      ? ToastUtils.tellFailure('取消关注失败', () => PersonFocus.unFocus(person))
      : ToastUtils.tellFailure('关注失败', () => PersonFocus.focus(person)),
  );
  if (!done) return;
  ToastUtils.show(followed ? '取消关注成功' : '关注成功');
  onChange?.(followed ? 0 : 1);
};

/** Follows a person, or follows them no more. Users don't see it on themselves. */
export const FollowButton = observer(
  ({ focus, userId, expertId, outlined = false, className = 'h-24 w-56', onChange }: Props) => {
    const [toggle] = useState(() => oneAtATime(change));
    if (userId && User.userInfo?.id === userId) return null;

    const person = { userId, expertId };
    const followed = PersonFocus.isFocus(person, focus);
    const unfollowedLook = outlined ? 'border-[0.5px] border-brand bg-white' : 'bg-brand text-white';
    return (
      <RoundedButton
        className={`shrink-0 rounded-4 text-13 ${followed ? 'bg-[#f2f2f2] text-faint' : unfollowedLook} ${className}`}
        onTap={() => void toggle(person, followed, onChange)}
      >
        {followed ? '已关注' : '关注'}
      </RoundedButton>
    );
  },
);
