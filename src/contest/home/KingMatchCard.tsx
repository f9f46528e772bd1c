import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { RoundedButton } from '../../kit/RoundedButton';
import { openMatch } from '../../sport/openMatch';
import { football } from '../../sport/Sport';
import type { KingMatchEntity } from '../KingMatchEntity';
import { KingTeams } from '../KingTeams';

const colors: Readonly<Record<string, string>> = {
  选择本场预测结果: 'bg-brand',
  查看我的预测: 'bg-[#bc4f4f]',
};

/** A match that can be guessed, or could. */
export function KingMatchCard({ match }: { match: KingMatchEntity }) {
  const { id } = match;
  const status = match.guessStatus ?? '';
  return (
    <article className="card px-10 pb-12">
      <button
        type="button"
        className="flex h-40 w-full items-center gap-4 text-14 text-sub"
        onClick={() => openMatch(football.id, id)}
      >
        <span className="truncate">{match.leagueName}</span>
        <span className="shrink-0">{match.matchTime}</span>
        <span className="ml-auto flex shrink-0 items-center pl-8">
          分析
          <AssetImage name="arrow_right_36.png" width={12} />
        </span>
      </button>
      <div className="rounded-8 bg-[#f5f7fa] px-12 py-10">
        <KingTeams match={match} />
      </div>
      <RoundedButton
        className={`mt-10 h-37 w-full rounded-8 text-14 text-white disabled:opacity-100 ${colors[status] ?? 'bg-brand/40'}`}
        enabled={status !== '您未参加本场预测'}
        onTap={() => void pages.push('/king/detail', { args: id })}
      >
        {status}
      </RoundedButton>
    </article>
  );
}
