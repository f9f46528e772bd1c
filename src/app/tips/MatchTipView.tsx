import { observer } from 'mobx-react-lite';
import { type ReactNode, type UIEvent, useLayoutEffect, useRef, useState } from 'react';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import type { MatchTipCard } from './MatchTipCard';

/**
 * The card of an alert. It stands in the middle of a strip that scrolls sideways, so that a finger can push it off the
 * screen. Beside the card touches reach the page.
 */
export const MatchTipView = observer(({ card }: { card: MatchTipCard }) => {
  const strip = useRef<HTMLDivElement>(null);
  const [isUp, setUp] = useState(false);
  const sheet = pages.top?.kind === 'sheet' && pages.top.phase;

  // It makes way for a sheet that leaves it room above, and stays up there: nobody who chooses something may hit it, nor
  // find it under the finger. One that fills the screen has its buttons there.
  useLayoutEffect(() => {
    const surface = sheet && [...document.querySelectorAll<HTMLElement>('[data-sheet] > *')].at(-1);
    if (surface && surface.offsetTop >= strip.current!.offsetHeight) setUp(true);
  }, [sheet]);

  useLayoutEffect(() => {
    strip.current!.scrollLeft = strip.current!.clientWidth;
  }, []);

  function follow({ currentTarget: { scrollLeft, clientWidth } }: UIEvent<HTMLElement>) {
    if (Math.abs(scrollLeft - clientWidth) > clientWidth - 24) card.dismiss({ swiped: true });
  }

  if (card.phase === 'swiped') return null;
  return (
    <div
      ref={strip}
      className={`hide-bar pointer-events-none absolute inset-x-0 flex snap-x snap-mandatory overflow-x-auto overscroll-contain pt-[env(safe-area-inset-top)] *:shrink-0 *:snap-center ${
        isUp ? 'top-0' : 'bottom-[calc(56px+env(safe-area-inset-bottom))]'
      }`}
      onScroll={follow}
    >
      <i className="w-full" />
      <div className="w-full px-24 py-8">
        <div
          role="alert"
          data-leaving={card.phase === 'leaving' || undefined}
          className={`data-leaving:pushed-aside starting:pushed-aside pointer-events-auto relative rounded-8 bg-linear-to-r px-16 pt-16 pb-12 text-15 text-white shadow-[0_2px_6px_#0003] [transition:translate_200ms,opacity_100ms_100ms] ${
            card.sport.id === 1 ? 'from-[#3f88f5] to-[#699fff]' : 'from-[#ff9b70] to-[#f45f5f]'
          }`}
        >
          <AssetImage
            name={`inapp_tip_${card.sport.key}.png`}
            width={88}
            height={58}
            className="absolute top-0 left-1/2 -translate-x-1/2"
          />
          <EventRow card={card} />
          {card.showsScope && <ScopeRow card={card} />}
        </div>
      </div>
      <i className="w-full" />
    </div>
  );
});

function EventRow({ card }: { card: MatchTipCard }) {
  const { firstTag, secTag, topTeamName, topTeamScore, footTeamName, footTeamScore } = card.event.data!;
  return (
    <button
      type="button"
      className="relative flex w-full items-center text-left font-medium"
      onClick={() => card.openMatch()}
    >
      <span className="flex min-w-0 flex-1 flex-col gap-4">
        <TeamRow name={topTeamName} score={topTeamScore} />
        <TeamRow name={footTeamName} score={footTeamScore} />
      </span>
      <span className="mx-16 h-44 w-[0.5px] bg-white/50" />
      <span className="flex min-w-50 flex-col gap-4 whitespace-nowrap text-right font-normal">
        <span>{firstTag}</span>
        <span>{secTag}</span>
      </span>
    </button>
  );
}

const TeamRow = ({ name, score }: { name: string | null; score: string | null }) =>
  (name || score) && (
    <span className="flex gap-8">
      <span className="flex-1 truncate">{name}</span>
      <span className="max-w-1/2 truncate">{score}</span>
    </span>
  );

const ScopeRow = observer(({ card }: { card: MatchTipCard }) => (
  <div className="relative mt-14 flex items-center gap-5 text-12">
    <span className="mr-3">提醒范围</span>
    <Chip selected={card.followedOnly} onTap={() => card.chooseScope(0)}>
      关注
    </Chip>
    <Chip selected={!card.followedOnly} onTap={() => card.chooseScope(1)}>
      全部
    </Chip>
    <span className="flex-1" />
    <button type="button" className="touch-40 flex items-center gap-5" onClick={() => card.openSettings()}>
      <AssetImage name="match_config.png" width={16} tint="white" />
      设置
    </button>
  </div>
));

const Chip = ({ selected, onTap, children }: { selected: boolean; onTap: () => void; children: ReactNode }) => (
  <button
    type="button"
    aria-pressed={selected}
    className="touch-40 h-16 w-32 rounded-10 border-[0.5px] border-transparent bg-black/10 text-10 leading-none aria-pressed:border-white"
    onClick={onTap}
  >
    {children}
  </button>
);
