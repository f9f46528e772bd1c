import type { ReactNode } from 'react';
import { pages } from '../core/pages';
import { AssetImage } from '../kit/AssetImage';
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
  /** Or anything else. */
  children?: ReactNode;
  avatarClass?: string;
  /** Whether they talk about a match right now. */
  live?: boolean;
  /** The size and weight of the name. */
  nameClass?: string;
  /** For the home page of the person: their type, and the tab that it opens on. */
  type?: number;
  index?: string;
  /** Takes the tap, which otherwise opens the home page. With null there is nothing to tap. */
  needJump?: (() => void) | null;
}

/** The picture and name of a person, which lead to their home page. */
export const AvatarNameLabel = ({
  logo,
  userId,
  name,
  tags,
  chips,
  subtitle,
  children,
  avatarClass = 'size-40',
  live = false,
  nameClass = 'font-medium text-14',
  type = 2,
  index = '',
  needJump = () => void pages.push('/user/page', { args: userId, params: { type: String(type), index } }),
}: Props) => (
  <button
    type="button"
    disabled={!needJump}
    className="touch-40 flex min-w-0 max-w-full items-center gap-8 text-left"
    onClick={needJump ?? undefined}
  >
    <span className="relative shrink-0">
      {live && (
        <AssetImage name="expert_live.gif" alt="直播中" className="-inset-[17.5%] absolute size-[135%] max-w-none" />
      )}
      <NetworkImage src={logo} fallback="my_person.png" className={`rounded-full ${avatarClass}`} />
    </span>
    <span className="flex min-w-0 flex-col gap-2">
      <span className={`truncate text-[#292d32] ${nameClass}`}>{name}</span>
      {tags?.some(Boolean) && (
        // Shows the labels that fit as a whole.
        <span className="flex h-15 flex-wrap gap-x-4 gap-y-2 overflow-hidden text-10 text-sub leading-15">
          {tags.filter(Boolean).map(tag => (
            <span key={tag} className="max-w-full truncate rounded-4 bg-ground px-4">
              {tag}
            </span>
          ))}
        </span>
      )}
      {chips?.some(Boolean) && (
        <span className="flex gap-4">{chips.map(chip => chip && <TagChip key={chip} text={chip} kind={4} />)}</span>
      )}
      {subtitle && <span className="truncate text-12 text-sub">{subtitle}</span>}
      {children}
    </span>
  </button>
);
