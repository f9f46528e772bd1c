import { observer } from 'mobx-react-lite';
import { AssetImage } from '../kit/AssetImage';
import { NetworkImage } from '../kit/NetworkImage';
import { TagChip } from '../kit/TagChip';
import { FeatureSwitches } from '../resources/FeatureSwitches';

interface Props {
  logo: string | null;
  name: string | null;
  /** What their record lets them boast of. */
  tag: string | null;
  /** How many plans they have on sale. */
  count: number | null;
  live: boolean;
  onTap: () => void;
}

/** One of the best experts, in a grid of five columns. */
export const HotExpertCell = observer(({ logo, name, tag, count, live, onTap }: Props) => (
  <button type="button" className="flex w-full min-w-0 flex-col items-center px-4" onClick={onTap}>
    <span className="relative">
      {live && (
        <AssetImage name="expert_live.gif" alt="直播中" className="-inset-x-7 -bottom-7 absolute size-54 max-w-none" />
      )}
      <NetworkImage
        src={logo}
        fallback="my_person.png"
        className="relative size-40 rounded-full border-[0.5px] border-hollow"
      />
      {!!count && (
        <span className="absolute -top-2 -right-4 min-w-14 rounded-full border-[0.5px] border-white bg-brand px-3 text-10 text-white leading-13">
          {count}
        </span>
      )}
    </span>
    <span className="mt-4 w-full truncate font-medium text-12">{name}</span>
    {FeatureSwitches.expertRecord && (
      <span className="-mx-6 mt-3 flex h-16">
        <TagChip text={tag} kind={6} />
      </span>
    )}
  </button>
));
