/*
 * Draws one card for a combo: a header, a box for each of its matches, and at the foot either a
 * gap or the lock that sells it. Whether the suggestions can be read is decided once for the whole
 * combo, so its matches open together. Settling changes the card too: the stars give way, and a
 * badge may appear.
 */
import { Block } from '../../kit/Block';
import { Stars } from '../../kit/Stars';
import type { AiComboEntity } from '../AiComboEntity';
import { AiSuggestions } from '../AiSuggestions';
import { AiTag } from '../AiTag';
import { AiLock } from './AiLock';
import { AiMatchLine } from './AiMatchLine';
import { AiMatchTeams } from './AiMatchTeams';
import type { CellLook } from './CellLook';

/** How a combo is settled, by the server's number. Others have no word. */
const results: Readonly<Record<number, string>> = { 2: '2中1', 3: '中' };

/** Matches that a model suggests to combine. */
export function AiComboCell({ combo, code, className = '', onTap }: CellLook & { combo: AiComboEntity }) {
  const { title, profit, hit, isOpen, level, levelCont, isSettled, picks } = combo;
  // A settled combo is readable even for a user who has not opened it. Before that only 1 opens
  // it, so null is locked just like 0.
  const isShown = isOpen === 1 || isSettled;
  // No hit becomes 0, which has no word, so the badge is left out. A hit of 1 has none either,
  // though it does count as settled: the matches are shown without a badge.
  const result = results[hit ?? 0];
  return (
    <Block className={`p-12 pb-0 ${className}`} {...(onTap && { onTap })}>
      <header className="flex min-h-40 items-start justify-between gap-8">
        <div>
          <h3 className="font-medium text-15">{title}</h3>
          {(isOpen === 0 || hit === 3) && <p className="mt-2 text-12 text-faint">预计最高回报{profit}</p>}
        </div>
        {!isSettled && (
          <div className="flex flex-col items-end gap-2 text-12 text-faint">
            <Stars level={level} />
            {levelCont}
          </div>
        )}
      </header>
      {picks.map((match, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a match is its place
        <div key={i} className="mt-8 rounded-8 bg-ground px-8 pt-8 pb-4">
          <AiMatchLine match={match} />
          <AiMatchTeams match={match} />
          {isShown && (
            <p className="flex justify-center gap-12 border-line border-t-[0.5px] pt-6 pb-4 text-14 text-sub">
              <AiSuggestions match={match} />
            </p>
          )}
        </div>
      ))}
      {isShown ? <div className="h-12" /> : <AiLock piece={combo} code={code} text="立即解锁本方案" onTap={onTap} />}
      {result && <AiTag text={result} />}
    </Block>
  );
}
