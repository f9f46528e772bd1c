import { pages } from '../../core/pages';
import { DraggableSheet } from '../../kit/sheet/DraggableSheet';
import type { AiHitRateEntity } from './AiStatistics';

const row =
  'flex h-40 shrink-0 items-center border-line border-b-[0.5px] text-balance text-center leading-16 *:line-clamp-2 *:flex-1';

export const LeagueRateSheet = {
  /** Tells in which leagues a model is good. */
  show: (rates: readonly AiHitRateEntity[]) =>
    pages.popup('sheet', () => (
      <DraggableSheet title="擅长联赛" className="max-h-[60dvh] text-sub">
        <h2 className="shrink-0 py-17 text-center text-16 text-ink leading-none">擅长联赛</h2>
        <div className={`mx-16 text-ink ${row}`}>
          <span>联赛</span>
          <span>战绩</span>
          <span>命中率</span>
        </div>
        <div className="fade-below overflow-y-auto px-16 pb-30">
          {rates.map(({ id, name, mn, hit }) => (
            <div key={id} className={row}>
              <span>{name}</span>
              <span>{mn}</span>
              <span>{hit}</span>
            </div>
          ))}
        </div>
      </DraggableSheet>
    )),
};
