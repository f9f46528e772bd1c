/*
 * Picks what stands beside the teams by the code of the model: an icon, stars, an arrow of sorts
 * with a word, or a large figure with its name. The order of the tests matters, as the first ones
 * do not need an aiIndex.
 */
import { AssetImage } from '../../kit/AssetImage';
import { Stars } from '../../kit/Stars';
import type { AiMatchEntity } from '../AiMatchEntity';

/** What the numbers of the model for handicaps stand for. */
const moves: Readonly<Record<string, string>> = { 1: '升盘', 2: '降盘', 3: '降水' };

/** The figure of a model beside a match. */
export function AiVerdict({ match: { aiIndex, aiIndexName, level }, code }: { match: AiMatchEntity; code: string }) {
  const end = 'ml-auto flex shrink-0 flex-col items-center';
  if (code === 'xx') return <AssetImage name="faith_icon.png" width={48} className="mr-8 ml-auto" />;
  if (code === 'yj' && level !== null) {
    return (
      <div className={`${end} mr-12`}>
        <Stars level={level} />
      </div>
    );
  }
  // Reached with "yj" only when its level is null, and then nothing is drawn even if there is an
  // aiIndex. As a text, "0" is not empty and still counts as a figure.
  if (code === 'yj' || !aiIndex) return null;
  // The aiIndex chooses both image and word: "2" gives ai_pre_2.png and 降盘. One outside the table
  // gets no word.
  if (code === 'ps') {
    return (
      <div className={`${end} mr-36 gap-7 text-14 text-faint`}>
        <AssetImage name={`ai_pre_${aiIndex}.png`} width={20} height={20} />
        {moves[aiIndex]}
      </div>
    );
  }
  return (
    <div className="min-w-0 flex-1 text-center text-14 text-faint">
      <p className="truncate font-din font-medium text-28 italic text-brand leading-none">{aiIndex}</p>
      <p className="mt-6">{aiIndexName}</p>
    </div>
  );
}
