import { NetworkImage } from '../kit/NetworkImage';
import { FollowButton } from './FollowButton';

interface Props {
  /** Whom the button follows, if the page knows them as an expert. */
  expertId?: string | null | undefined;
  focus: number | null | undefined;
  logo: string | null | undefined;
  name: string | null | undefined;
  /** The same as a user. They don't see the button on themselves. */
  userId?: string | null;
  /** Opens their own page, unless this is it. */
  onTap?: () => void;
  /** For a bar over a picture. */
  white?: boolean;
  avatarClass?: string;
}

/** What the bar of a person's page shows once their name has left the screen. */
export function UserAppBarTitle({
  expertId,
  focus,
  logo,
  name,
  userId,
  onTap,
  white = false,
  avatarClass = white ? 'size-36' : 'size-40',
}: Props) {
  const person = (
    <>
      <NetworkImage src={logo} fallback="my_person.png" className={`rounded-full ${avatarClass}`} />
      <span className="truncate">{name}</span>
    </>
  );
  const look = 'flex h-40 min-w-0 flex-1 items-center gap-8';
  return (
    <span className={`flex items-center gap-8 text-16 ${white ? 'text-white' : 'text-ink'}`}>
      {onTap ? (
        <button type="button" className={look} onClick={onTap}>
          {person}
        </button>
      ) : (
        <span className={look}>{person}</span>
      )}
      <FollowButton expertId={expertId} userId={userId} focus={focus} outlined={white} />
    </span>
  );
}
