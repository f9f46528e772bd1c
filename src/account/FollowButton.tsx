import { observer } from 'mobx-react-lite';
import { LocalStore } from '../server/LocalStore';
import { FollowToggle } from './follows/FollowToggle';
import { type Person, PersonFocus } from './PersonFocus';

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

/** Follows a person, or follows them no more. Users don't see it on themselves. */
export const FollowButton = observer(({ focus, userId, expertId, outlined, onChange, ...options }: Props) => {
  if (userId && userId === LocalStore.loginAuth?.userId) return null;
  const person = { userId, expertId };
  return (
    <FollowToggle
      {...options}
      look={outlined ? 'outlined' : 'filled'}
      isFollowed={() => PersonFocus.isFocus(person, focus)}
      change={follow => (follow ? PersonFocus.focus(person) : PersonFocus.unFocus(person))}
      onChange={followed => onChange?.(followed ? 1 : 0)}
    />
  );
});
