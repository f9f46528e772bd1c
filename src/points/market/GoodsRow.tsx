import { useFound } from '../../core/PageStackView';
import type { CellProps } from '../../kit/list/GroupedList';
import { NetworkImage } from '../../kit/NetworkImage';
import { RoundedButton } from '../../kit/RoundedButton';
import { earnMore } from './earnMore';
import type { PointsGoodsEntity } from './PointsGoodsEntity';
import { PointsMarketController } from './PointsMarketController';

/** Two goods side by side. */
interface Pair {
  id: number;
  goods: readonly PointsGoodsEntity[];
}

export const pairsOf = (goods: readonly PointsGoodsEntity[]) => [
  {
    key: 'goods',
    rows: goods.flatMap((_, i): Pair[] => (i % 2 ? [] : [{ id: i, goods: goods.slice(i, i + 2) }])),
  },
];

export const GoodsRow = ({ row: { goods } }: CellProps<Pair>) => (
  <div className="grid grid-cols-2 gap-10 px-15 pt-10">
    {goods.map(item => (
      <GoodsCard key={item.id} item={item} />
    ))}
  </div>
);

const button = 'mt-8 h-24 w-60 rounded-4 text-13';

function GoodsCard({ item: { id, name, logo, points, isTake } }: { item: PointsGoodsEntity }) {
  const { exchange } = useFound(PointsMarketController);
  return (
    <article className="card flex flex-col items-center px-8 py-12">
      <NetworkImage src={logo} instead={<span className="h-102" />} className="h-102 w-94 bg-transparent" />
      <h3 className="mt-6 text-center text-14">{name}</h3>
      <p className="mt-2 text-12 text-brand">{points}积分</p>
      {isTake === 1 && id !== null && (
        <RoundedButton className={`${button} bg-brand text-white`} onTap={() => void exchange(id)}>
          立即兑换
        </RoundedButton>
      )}
      {isTake === 0 && (
        <RoundedButton className={`${button} border border-brand bg-white`} onTap={earnMore}>
          获取更多
        </RoundedButton>
      )}
    </article>
  );
}
