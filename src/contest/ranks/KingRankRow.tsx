import { AvatarNameLabel } from '../../account/AvatarNameLabel';
import { AssetImage } from '../../kit/AssetImage';
import type { KingRankItemEntity } from './KingRankEntity';

export const columns = 'grid grid-cols-[2fr_minmax(0,5fr)_minmax(max-content,2fr)] items-center';

/** By the places that have a medal. */
const grounds: Readonly<Record<string, string>> = { 1: 'bg-[#ffeeee]', 2: 'bg-[#fff7e0]', 3: 'bg-[#eff7f9]' };

/** A user, their place and their tickets. */
export const KingRankRow = ({ row, className }: { row: KingRankItemEntity; className: string }) => {
  const place = row.sort ?? '';
  const ground = grounds[place];
  return (
    <div className={`${columns} h-64 ${ground ?? 'bg-white'} ${className}`}>
      <span className="grid place-items-center text-12 text-sub">
        {ground ? <AssetImage name={`expert_top${place}.png`} alt={`第${place}名`} width={32} /> : place}
      </span>
      <AvatarNameLabel logo={row.logo} userId={row.userId} name={row.name} needJump={null} />
      <span className="text-center text-14 text-sub">{row.score}球票</span>
    </div>
  );
};
