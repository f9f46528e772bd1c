import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import { FeatureSwitches } from '../../resources/FeatureSwitches';

interface Props {
  texts: readonly [string, string];
  /** Whether it has come true. */
  hit?: boolean;
  /** 1 for the first choice, 2 for the second, 0 for the only one; nothing when it isn't picked. */
  pick?: number | undefined;
  /** The colour of a pick. */
  color?: string;
}

/** An option of a play, or its line: ticked when it has come true, and coloured when it was picked. */
export const PickCell = observer(({ texts: [text, note], hit = false, pick, color }: Props) => {
  const picked = pick !== undefined;
  return (
    <span
      className={`relative flex min-w-0 flex-1 flex-col items-center justify-center text-center leading-16 ${picked ? 'text-white' : 'text-[#292d32]'}`}
      style={picked ? { background: color } : undefined}
    >
      {text && <span className="max-w-full truncate">{text}</span>}
      {note && FeatureSwitches.viewpointOdds && <span>{note}</span>}
      {picked && (
        <b className="absolute top-0 left-0 size-14 rounded-br-4 bg-[#ffb400] font-normal text-10 text-white leading-14">
          {['荐', '首', '次'][pick] ?? '荐'}
        </b>
      )}
      {hit && (
        <span
          className={`absolute right-4 grid size-12 place-items-center rounded-full ${picked ? 'bg-white' : 'bg-brand'} ${text && note ? 'top-4' : ''}`}
        >
          <AssetImage name="pick_hit.png" width={8} tint={picked ? '#e0402d' : 'white'} alt="命中" />
        </span>
      )}
    </span>
  );
});
