import { observer } from 'mobx-react-lite';
import { FollowButton } from '../../account/FollowButton';
import { AssetImage } from '../../kit/AssetImage';
import { NetworkImage } from '../../kit/NetworkImage';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { RankRow } from './ExpertRankListController';

/** Gold, silver and bronze. */
const looks = [
  {
    card: 'h-238 from-[#f65252cc]',
    frame: 'border-[#fdc946]',
    badge: 'from-[#fddd74] to-[#fec230] [text-shadow:0_1px_1px_#e78853]',
  },
  {
    card: 'h-216 from-[#f6525273]',
    frame: 'border-[#98b0c8]',
    badge: 'from-[#bae1e9] to-[#a4ccd3] [text-shadow:0_1px_1px_#5c99a4]',
  },
  {
    card: 'h-216 from-[#f6525240]',
    frame: 'border-[#dcaf6f]',
    badge: 'from-[#ebb25a] to-[#bb8026] [text-shadow:0_1px_1px_#bc773d]',
  },
] as const;

/** The first three of a ranking, the best in the middle. */
export const Podium = ({ rows: [first, second, third] }: { rows: readonly RankRow[] }) => (
  <div className="flex items-end justify-center gap-[calc((100%-330px)/5)] pt-4 pb-12">
    {[second, first, third].map((row, i) =>
      row ? <Place key={row.id} row={row} /> : <span key={['second', 'first', 'third'][i]} className="w-110" />,
    )}
  </div>
);

const Place = observer(({ row: { place, expert, open } }: { row: RankRow }) => {
  const look = looks[place - 1]!;
  return (
    <article className="relative w-110 pt-18">
      <button type="button" aria-label={expert.userName ?? '专家'} className="touch-all" onClick={open} />
      <div className={`flex flex-col items-center rounded-t-[55px] bg-linear-to-b to-white px-4 pt-13 ${look.card}`}>
        <NetworkImage
          src={expert.userLogo}
          fallback="my_person.png"
          className={`size-74 rounded-full border-2 ${look.frame}`}
        />
        <span className="mt-23 max-w-full truncate">{expert.userName}</span>
        {FeatureSwitches.expertRecord && expert.value && (
          <span
            className={`mt-2 h-18 rounded-4 rounded-tl-none bg-linear-to-r px-6 font-medium text-12 text-white leading-18 ${look.badge}`}
          >
            {expert.value}
          </span>
        )}
        <div className="relative mt-12">
          <FollowButton userId={expert.id} focus={expert.isFocus} />
        </div>
      </div>
      {place === 1 && <AssetImage name="expert_champion.png" width={32} className="absolute top-4 left-39" />}
      <AssetImage name={`expert_top${place}.png`} alt={`第${place}名`} width={32} className="absolute top-84 left-39" />
    </article>
  );
});
