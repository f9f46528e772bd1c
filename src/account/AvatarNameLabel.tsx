import { pages } from '../core/pages';
import { NetworkImage } from '../kit/NetworkImage';
import { TagChip } from '../kit/TagChip';

interface Props {
  logo: string | null | undefined;
  userId: string | null | undefined;
  name: string | null | undefined;
  /** Small grey labels under the name. */
  tags?: readonly string[];
  /** Or red ones, of which some may be missing. */
  chips?: readonly (string | null | undefined)[];
  /** Or a text. */
  subtitle?: string | null;
  avatarClass?: string;
  /** The size and weight of the name. */
  nameClass?: string;
  /** For the home page of the person: their type, and the tab that it opens on. */
  type?: number;
  index?: string;
  /** Takes the tap, which otherwise opens the home page. */
  needJump?: () => void;
}

/** The picture and name of a person, which lead to their home page. */
export const AvatarNameLabel = ({
  logo,
  userId,
  name,
  tags,
  chips,
  subtitle,
  avatarClass = 'size-40',
  nameClass = 'font-medium text-14',
  type = 2,
  index = '',
  needJump = () => void pages.push('/user/page', { args: userId, params: { type: String(type), index } }),
}: Props) => (
  <button type="button" className="flex min-w-0 max-w-full items-center gap-8 text-left" onClick={needJump}>
    <NetworkImage src={logo} fallback="my_person.png" className={`shrink-0 rounded-full ${avatarClass}`} />
    <span className="flex min-w-0 flex-col gap-2">
      <span className={`truncate text-[#292d32] ${nameClass}`}>{name}</span>
      {tags && (
        // Shows the labels that fit as a whole.
        <span className="flex h-15 flex-wrap gap-x-4 gap-y-2 overflow-hidden text-10 text-sub leading-15">
          {tags.filter(Boolean).map(tag => (
            <span key={tag} className="max-w-full truncate rounded-4 bg-ground px-4">
              {tag}
            </span>
          ))}
        </span>
      )}
      {chips && (
        <span className="flex gap-4">{chips.map(chip => chip && <TagChip key={chip} text={chip} kind={4} />)}</span>
      )}
      {subtitle && <span className="truncate text-12 text-sub">{subtitle}</span>}
    </span>
  </button>
);
