import type { ReactNode } from 'react';
import { hasValue } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import type { ZqConfig } from '../settings/ZqConfig';
import { footballLists } from '../sports/footballLists';
import type { ZqListEntity } from '../ZqListEntity';
import { FollowStar } from './FollowStar';
import { LiveMarker } from './LiveMarker';
import { nameWidth } from './nameWidth';

/** Both teams of a football match with their scores. What the user has switched off is left out. */
export function teamsLine(match: ZqListEntity, config: ZqConfig) {
  const [home, guest] = scoreColors(match);
  const started = match.homeScore90 !== null;
  const star = <FollowStar id={match.id} sport={footballLists} size={16} />;
  const live = match.video === 1 && <LiveMarker liveLogos={match.liveLogos} />;
  return (
    <div className="mt-4 flex h-36 items-center gap-5">
      {half(match, config, 'home', star, 20)}
      {scoreBox(started ? match.homeScore90 : 'V', home)}
      {scoreBox(started ? match.guestScore90 : 'S', guest)}
      {half(match, config, 'guest', live, live ? (hasValue(match.liveLogos) ? 34 : 22) : 0)}
    </div>
  );
}

/** From the edge of the card to the score: what stands at the edge, the red and yellow cards, the ranking, the name. */
function half(match: ZqListEntity, config: ZqConfig, team: 'home' | 'guest', edge: ReactNode, edgeWidth: number) {
  const isHome = team === 'home';
  const name = match[`${team}Name`];
  const ranking = config.teamPositionShown === 1 && match[`${team}Ranking`];
  const cards = [
    { color: 'yellow', name: '黄牌', count: match[`${team}Yellow`] },
    { color: 'red', name: '红牌', count: match[`${team}Red`] },
  ].filter(({ count }) => count && config.cardsShown === 1);
  // Each with its gap.
  const beside = edgeWidth + 15 * cards.length + (ranking ? 11 + 6 * ranking.length : 0);
  return (
    <div className={`flex min-w-0 flex-1 items-center gap-4 ${isHome ? 'text-right' : 'flex-row-reverse justify-end'}`}>
      {edge}
      {cards.map(({ color, name, count }) => (
        <span key={color} className="relative shrink-0 text-10 text-white leading-14">
          <AssetImage
            name={`${color}_card_${isHome ? 'left' : 'right'}.png`}
            width={11}
            height={14}
            alt={name}
            className="absolute inset-0"
          />
          <span className="relative block w-11 text-center">{count}</span>
        </span>
      ))}
      {ranking && <span className="shrink-0 text-faint">[{ranking}]</span>}
      <span
        className="wrap-break-word line-clamp-2 text-balance font-medium text-14 text-ink leading-17"
        style={{ maxWidth: nameWidth(name, (Math.min(innerWidth, 480) - 95) / 2 - beside) }}
      >
        {name}
      </span>
    </div>
  );
}

const scoreBox = (score: number | string | null, color: string) => (
  <span className={`h-29 w-20 shrink-0 rounded-4 bg-[#f7f7f7] text-center font-din text-14 leading-29 ${color}`}>
    {score}
  </span>
);

const hasBegun = (status: string | null) => /^[2-6]$/.test(status ?? '');

/** The colours of both scores: the leading side's is strong. */
function scoreColors({ status, homeScore90, guestScore90 }: ZqListEntity) {
  if (!hasBegun(status) && (homeScore90 === null || guestScore90 === null)) {
    return ['text-faint', 'text-faint'] as const;
  }
  const lead = (homeScore90 ?? 0) - (guestScore90 ?? 0);
  const color = (behind: boolean) => (behind ? 'text-[#fa9f9f]' : 'text-brand');
  return [color(lead < 0), color(lead > 0)] as const;
}
