import { Fragment } from 'react';
import { pages } from '../../core/pages';
import { ResultStamp } from '../../plans/ResultStamp';
import { PlayTypeUtils } from '../PlayTypeUtils';
import type { KingGuessRecordEntity } from './KingHistoryEntity';

/** A guess with its hits. A tap opens its match. */
export function GuessBlock({ guess }: { guess: KingGuessRecordEntity }) {
  const { homeScore, guestScore, scoreStr } = guess;
  const { line, results, totals } = PlayTypeUtils.decodePlayType(guess.item ?? '');
  const hits = (guess.itemShowList ?? []).flatMap(play => PlayTypeUtils.decodePlayResult(play, line));
  const score = homeScore === null || guestScore === null ? 'vs' : `${homeScore}:${guestScore}`;
  return (
    <button
      type="button"
      className="block w-full border-line border-b-[0.5px] pb-10 text-left not-first-of-type:pt-10"
      onClick={() => void pages.push('/king/detail', { args: guess.matchId })}
    >
      <span className="relative flex flex-col gap-4 rounded-8 bg-[#f8f8f8] p-10 text-15">
        <span className="font-medium">
          【{guess.leagueName}】{guess.matchTime} {guess.homeName} {score} {guess.guestName}
        </span>
        <span className={`flex flex-col gap-4 ${scoreStr ? 'min-h-56 pr-56' : ''}`}>
          <span>您预测本场比赛</span>
          <Options name={`主${line < 0 ? '' : '+'}${line}: `} options={results} hits={hits} />
          <Options name="双方进球之和：" options={totals} hits={hits} />
        </span>
        {scoreStr && (
          <ResultStamp
            labelType="king"
            text={scoreStr}
            width={50}
            fontSize={12}
            className="absolute right-10 bottom-16"
          />
        )}
      </span>
      <span className="mt-10 block text-12 text-faint">提交时间 {guess.createTime}</span>
    </button>
  );
}

interface OptionsProps {
  name: string;
  options: readonly string[];
  hits: readonly string[];
}

const Options = ({ name, options, hits }: OptionsProps) =>
  options.length > 0 && (
    <span>
      {name}
      {options.map((option, i) => (
        <Fragment key={option}>
          {i > 0 && '、'}
          <span className={`whitespace-nowrap ${hits.includes(option) ? 'text-brand' : ''}`}>{option}</span>
        </Fragment>
      ))}
    </span>
  );
