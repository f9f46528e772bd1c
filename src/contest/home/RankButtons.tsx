import { User } from '../../account/User';
import { pages } from '../../core/pages';
import { RoundedButton } from '../../kit/RoundedButton';
import { onEvent } from '../../platform/analytics';
import type { KingHomeEntity } from './KingHomeEntity';

interface Way {
  label: string;
  open: () => Promise<unknown>;
}

const ranking = (label: string, kind: number): Way => ({ label, open: () => pages.push('/king/rank', { args: kind }) });

const rankings = { dayRank: ranking('日榜', 3), weekRank: ranking('周榜', 1), monthRank: ranking('月榜', 2) } as const;

const history: Way = { label: '我的预测', open: () => pages.push('/king/history') };

/** The ways to the ranks that are open, and to what the user has guessed. */
export function RankButtons({ open }: { open: KingHomeEntity }) {
  const ranks = (Object.keys(rankings) as (keyof typeof rankings)[]).filter(rank => open[rank] === 1);
  return (
    <div className="flex gap-8 px-16 *:min-w-0 *:flex-1">
      {[...ranks.map(rank => rankings[rank]), history].map(({ label, open }, i) => (
        <RoundedButton
          key={label}
          className="h-40 rounded-8 bg-brand text-14 text-white"
          onTap={() => {
            onEvent('ycking_bd', { ycking_bd: String(i) });
            void User.needLogin(open);
          }}
        >
          {label}
        </RoundedButton>
      ))}
    </div>
  );
}
