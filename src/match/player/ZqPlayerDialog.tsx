import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { nothingIfRefused } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { hasValue } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { LoadingSpinner } from '../../kit/LoadingSpinner';
import { NetworkImage } from '../../kit/NetworkImage';
import { DraggableSheet } from '../../kit/sheet/DraggableSheet';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { figuresOf, profileOf } from './playerFacts';
import { ZqPlayerApi } from './ZqPlayerApi';
import type { ZqPlayerTechnicEntity } from './ZqPlayerTechnicEntity';

interface Props {
  args: readonly [matchId: number, playerId: number];
}

/** The card of a player: who he is, and what he has done in a match. */
export default observer(function ZqPlayerDialog({ args: [matchId, playerId] }: Props) {
  const [card] = useState(
    () => new Loaded(how => nothingIfRefused(ZqPlayerApi.getZqPlayerTec(matchId, playerId, how))),
  );
  return (
    <DraggableSheet title="球员数据" enableDrag dragLimit={0.023} className="h-[87dvh]">
      <LoadingWidget
        load={card}
        data={card.value?.nameChs}
        loadingView={
          <div className="grid h-full place-items-center text-brand">
            <LoadingSpinner size={32} />
          </div>
        }
      >
        {player => <PlayerCard player={player} />}
      </LoadingWidget>
    </DraggableSheet>
  );
});

const PlayerCard = ({ player }: { player: ZqPlayerTechnicEntity }) => (
  <div className="relative min-h-0 flex-1 overflow-y-auto overscroll-none px-16 pt-20 pb-24">
    <header className="flex items-center gap-12">
      <span className="relative">
        <NetworkImage src={player.photo} fallback="zq_placeholder.png" className="block size-56 rounded-full" />
        <NetworkImage
          src={player.logo}
          fallback="zq_placeholder.png"
          className="-right-4 absolute bottom-0 size-20 rounded-full bg-white object-contain"
        />
      </span>
      <div className={`min-w-0 flex-1 ${player.isBest ? 'pr-48' : ''}`}>
        <h2 className="line-clamp-2 font-medium text-16">{player.nameChs}</h2>
        <p className="text-12 text-sub">{player.countryCn}</p>
      </div>
      <p className="flex flex-col items-center gap-4 text-11 text-faint">
        <span className="min-w-44 rounded-4 bg-brand px-6 text-center font-din text-16 text-white leading-24">
          {player.rating ?? '-'}
        </span>
        本场评分
      </p>
    </header>
    {player.isBest && <AssetImage name="player_mvp.png" width={48} className="absolute top-8 right-72" />}
    <dl className="mt-16 flex rounded-8 bg-ground py-10 text-center">
      {profileOf(player).map(([label, value]) => (
        <div key={label} className="min-w-0 flex-1 not-last:border-hollow not-last:border-r-[0.5px]">
          <dt className="text-11 text-faint">{label}</dt>
          <dd className="text-balance px-2">{value}</dd>
        </div>
      ))}
    </dl>
    <ul className="mt-12">
      {player.countArray
        ?.filter(({ info }) => hasValue(info))
        .map(({ info, type }) => (
          <li key={info} className="flex items-center gap-6 py-3 text-13 text-sub">
            <AssetImage name={type === 1 ? 'star_red.png' : 'star_border.png'} width={16} />
            {info}
          </li>
        ))}
    </ul>
    {figuresOf(player).map(([title, items]) => (
      <Group key={title} title={title} items={items} />
    ))}
  </div>
);

const Group = ({ title, items }: { title: string; items: readonly (readonly [string, string])[] }) => (
  <section className="not-last:border-line not-last:border-b-[0.5px] py-12">
    {title && <h3 className="mb-8 font-medium">{title}</h3>}
    <dl className={`grid grid-cols-4 text-center ${title ? 'gap-y-12' : 'gap-8'}`}>
      {items.map(([label, value]) => (
        <div
          key={label}
          className={`flex flex-col-reverse justify-center ${title ? '' : 'aspect-square rounded-8 bg-ground'}`}
        >
          <dt className="text-11 text-faint">{label}</dt>
          <dd className="font-din text-16">{value}</dd>
        </div>
      ))}
    </dl>
  </section>
);
