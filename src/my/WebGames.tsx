import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { container } from '../core/Container';
import { Block } from '../kit/Block';
import { useLoad } from '../kit/list/useLoad';
import { NetworkImage } from '../kit/NetworkImage';
import { RoundedButton } from '../kit/RoundedButton';
import { onEvent } from '../platform/analytics';
import { Carousel } from '../resources/banner/Carousel';
import { followResource } from '../resources/followResource';
import type { ResourceEntity } from '../resources/ResourceEntity';
import { resourceList } from '../resources/resourceList';

/** What the server invites to; nothing when there is nothing. */
export const WebGames = observer(() => {
  const [index, setIndex] = useState(0);
  // If the start could not.
  useLoad(resourceList('app_start'));
  const { webgames: games, expectsWebgames } = container.find('AppResourceService');
  if (!games) return expectsWebgames && <div className="mt-8 h-91" />;
  const count = games.length;
  return (
    <Block className="mt-8 flex h-91 flex-col">
      <Carousel
        count={count}
        single
        onIndex={setIndex}
        className="min-h-0 flex-1"
        page={(i, isCopy) => <Game game={games[i]!} index={i} isCopy={isCopy} />}
      />
      {count > 1 && (
        <div className="mx-auto mb-4 h-4 overflow-clip rounded-2 bg-[#f2f2f2]" style={{ width: 12 * count }}>
          <div
            className="h-full w-12 rounded-8 bg-brand transition-transform duration-200"
            style={{ transform: `translateX(${12 * Math.min(index, count - 1)}px)` }}
          />
        </div>
      )}
    </Block>
  );
});

const Game = ({ game, index, isCopy }: { game: ResourceEntity; index: number; isCopy: boolean }) => (
  <div className="relative flex h-full items-center gap-12 px-12" inert={isCopy}>
    <button
      type="button"
      aria-label={game.button ?? ''}
      className="touch-all"
      onClick={() => {
        onEvent('yxrk', { yxrk: index });
        void followResource(game);
      }}
    />
    <NetworkImage src={game.imgUrl} className="size-60 rounded-6 round-sign" />
    <span className="min-w-0 flex-1">
      <span className="block truncate text-16">{game.button}</span>
      <span className="mt-4 block truncate text-12 text-sub">{game.content}</span>
    </span>
    <RoundedButton className="relative h-24 w-56 bg-brand text-13 text-white" onTap={() => void followResource(game)}>
      进入
    </RoundedButton>
  </div>
);
