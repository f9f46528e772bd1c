/*
 * Loads the verdict of a model on a match and draws it in one of two ways. For "xx" the items of
 * the verdict are shown by outcome, first as bars and then as counts; for other codes its sources
 * are compared below the suggested options. Both ways share Bar, which measures an item against
 * its whole list.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { Stars } from '../../kit/Stars';
import { AiApi } from '../AiApi';
import type { AiBarItemEntity, AiBarModelEntity } from './AiBarModelEntity';
import { AiPanel, type PanelProps } from './AiPanel';
import { FigureCard } from './FigureCard';

const colors: Readonly<Record<string, string>> = { 胜: '#2766d6', 平: '#666666', 负: '#e0402d' };
/**
 * Shortens the options of a verdict for the figure card; a name that is not listed stays as it is.
 */
const shortNames: Readonly<Record<string, string>> = { 主胜: '胜', 平局: '平', 主负: '负' };

const box = 'mx-16 rounded-8 bg-ground';
/**
 * A ratio of 0.256 becomes "26%", and a missing one "0%".
 */
const percent = ({ ratio }: AiBarItemEntity) => `${((ratio ?? 0) * 100).toFixed(0)}%`;

/** How much speaks for each outcome of a match, or what several sources expect. */
export const AiAssessPanel = observer(({ code, matchId }: PanelProps) => {
  // The initializer runs once per mount, so the loader keeps the matchId and code of the first
  // render. Showing another match takes a new mount, for instance through a key.
  const [load] = useState(() => new Loaded(how => AiApi.getBar(matchId, code, how), { personal: true }));
  return (
    <AiPanel load={load} teams={load.value}>
      {verdict => (
        <>
          {code === 'xx' ? <Outcomes items={verdict.itemInfo ?? []} /> : <Sources verdict={verdict} />}
          <p className="mx-16 mt-50 mb-24 rounded-8 bg-ground px-16 py-6 text-center text-14 text-sub">
            {verdict.desc}
          </p>
        </>
      )}
    </AiPanel>
  );
});

/**
 * Names serve as keys and so must differ within the list. The lower box leaves out the line under
 * the third item, which fits a list of three outcomes.
 */
const Outcomes = ({ items }: { items: readonly AiBarItemEntity[] }) => (
  <>
    <div className={`mt-32 py-12 ${box}`}>
      {items.map(item => (
        <div key={item.name} className="flex items-center gap-12 px-16 py-12">
          <Outcome name={item.name} />
          <Bar item={item} among={items} />
          <span className="w-36 shrink-0 text-right text-sub">{percent(item)}</span>
        </div>
      ))}
    </div>
    <div className={`mt-16 px-28 py-24 ${box}`}>
      {items.map((item, i) => (
        <div
          key={item.name}
          className={`flex items-center justify-between gap-12 py-16 ${i === 2 ? '' : 'border-line border-b-[0.5px]'}`}
        >
          <Outcome name={item.name} />
          {item.cnt ?? '暂无'}
          <span className="w-36 shrink-0 text-right text-sub">{percent(item)}</span>
        </div>
      ))}
    </div>
  </>
);

/**
 * The getter behind sources builds new items each time it runs. It is read once here, so that each
 * item and the list given to Bar hold the same objects; Bar compares by identity, and from a
 * second read none would match.
 */
const Sources = ({ verdict: { option, level, sources } }: { verdict: AiBarModelEntity }) => (
  <>
    <div className="flex justify-center px-18 pt-32 pb-50">
      <FigureCard>
        <p className="text-18">{option?.map(name => shortNames[name] ?? name).join(' ')}</p>
        <Stars level={level} />
      </FigureCard>
    </div>
    <div className={`grid grid-cols-[auto_1fr_auto] items-center gap-x-12 gap-y-24 px-12 py-24 ${box}`}>
      {sources.map(item => (
        <div key={item.name} className="contents">
          <span className="font-medium">{item.name}</span>
          <Bar item={item} among={sources} />
          <span className="text-sub">{item.cnt}</span>
        </div>
      ))}
    </div>
  </>
);

const Outcome = ({ name }: { name: string | null }) => {
  const color = colors[name ?? ''] ?? '#e0402d';
  return (
    <span
      className="grid size-24 shrink-0 place-items-center rounded-4 border text-12"
      style={{ color, borderColor: color }}
    >
      {name}
    </span>
  );
};

/** Red for what most speaks for. */
function Bar({ item, among }: { item: AiBarItemEntity; among: readonly AiBarItemEntity[] }) {
  const ratio = item.ratio ?? 0;
  // A strict comparison keeps the earlier item on a tie: of 0.4, 0.4 and 0.2 only the first is
  // red. Without a start value reduce throws on an empty list, so `among` must contain the item
  // itself, as it does in both callers.
  const first = among.reduce((first, other) => ((other.ratio ?? 0) > (first.ratio ?? 0) ? other : first));
  return (
    <span className="h-12 min-w-0 flex-1 overflow-clip rounded-4 bg-line">
      <i
        className={`block h-full rounded-4 ${item === first ? 'bg-brand' : 'bg-[#cccccc]'}`}
        style={{ width: `${Math.min(1, ratio) * 100}%` }}
      />
    </span>
  );
}
