import { hasValue } from '../../core/text';
import { NetworkImage } from '../../kit/NetworkImage';
import { onEvent } from '../../platform/analytics';
import { openTeam } from '../../sport/openMatch';
import { useMatch } from './MatchDetailController';

interface Props {
  logo: string | null | undefined;
  /** Stands for a logo that can't be shown. None while it isn't known. */
  fallback: string | undefined;
  name: string | null | undefined;
  /** Such as the rank. */
  note: string | null | undefined;
  id: number | null | undefined;
  /** The number of a tap on it, for the analytics. */
  event: number;
}

/** A team in the header of a match; a tap opens its page. */
export const HeaderTeam = ({ logo, fallback, name, note, id, event }: Props) => {
  const { sport } = useMatch();
  return (
    <button
      type="button"
      className="flex min-w-0 flex-1 flex-col items-center px-8 pt-12"
      onClick={() => {
        onEvent('bsxq', { bsxq: event });
        openTeam(sport.id, id);
      }}
    >
      <NetworkImage src={logo} {...(fallback && { fallback })} className="size-50 object-contain" />
      <span className="wrap-anywhere mt-8 line-clamp-2 min-h-18 text-balance font-medium leading-18">{name}</span>
      {hasValue(note) && <span className="text-11 text-white/60">[{note}]</span>}
    </button>
  );
};
