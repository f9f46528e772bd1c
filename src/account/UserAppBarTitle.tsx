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
  /** For a bar over a picture. */
  white?: boolean;
}

/** What the bar of a person's page shows once their name has left the screen. */
export const UserAppBarTitle = ({ expertId, focus, logo, name, userId, white = false }: Props) => (
  <span className={`flex items-center gap-8 text-16 ${white ? 'text-white' : 'text-ink'}`}>
    <NetworkImage src={logo} fallback="my_person.png" className={`rounded-full ${white ? 'size-36' : 'size-40'}`} />
    <span className="flex-1 truncate">{name}</span>
    <FollowButton expertId={expertId} userId={userId} focus={focus} outlined={white} />
  </span>
);
