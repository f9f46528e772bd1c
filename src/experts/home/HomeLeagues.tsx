import { observer } from 'mobx-react-lite';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { useHome } from './UserHomeController';

/** The leagues that an expert writes about most. Each leads to the plans in it, the row to all of them. */
export const HomeLeagues = observer(() => {
  const { data, leagues } = useHome();
  if (!leagues.length) return null;
  return (
    <div className="relative mt-11 flex items-start">
      <button
        type="button"
        aria-label="联赛分布"
        className="absolute! touch-40 inset-0"
        onClick={() => void pages.push('/expert/leagues', { args: data })}
      />
      <span className="shrink-0">擅长联赛：</span>
      <ul className="flex flex-1 flex-wrap gap-x-8 gap-y-11">
        {leagues.map(league => (
          <li key={`${league.sportsId} ${league.leagueId}`}>
            <button
              type="button"
              className="touch-40 rounded-4 bg-linear-to-r from-[#ff9d4d] to-[#ff6e1d] px-6 text-white"
              onClick={() => void pages.push('/expert/leagues/list', { args: league })}
            >
              {league.leagueName}
            </button>
          </li>
        ))}
      </ul>
      <AssetImage name="arrow_right_36.png" width={12} className="self-center" />
    </div>
  );
});
