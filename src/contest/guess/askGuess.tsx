import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import type { Guess } from '../PlayTypeUtils';
import { writeLine } from './writeLine';

/** Asks whether this is to be sent. */
export const askGuess = ({ line, results, totals }: Guess, signal: AbortSignal) =>
  ConfirmDialog.alert('您预测本场比赛', {
    contentWidget: (
      <div className="flex flex-col gap-8">
        {results.length > 0 && (
          <p>
            主队加{writeLine(line)}球后：{results.join('、')}
          </p>
        )}
        {totals.length > 0 && <p>双方进球之和：{totals.join('、')}</p>}
      </div>
    ),
    signal,
  });
