import { Card } from '../../kit/Card';
import type { CellProps } from '../../kit/list/GroupedList';
import { GuessBlock } from './GuessBlock';
import type { KingHistoryEntity } from './KingHistoryEntity';

/** What the user has guessed on a day. */
export const KingDayCard = ({ row: { id: date, scoreDate, scoreExt, list } }: CellProps<KingHistoryEntity>) => (
  <Card className="mx-10 mt-10 px-10 pt-10">
    <div className="mb-8 flex justify-between gap-8 px-6">
      <h2 className="text-15">{date}</h2>
      <span className="text-12 text-brand leading-21">{scoreDate}</span>
    </div>
    {list?.map(guess => (
      <GuessBlock key={guess.matchId} guess={guess} />
    ))}
    {scoreExt && <p className="px-6 py-10 text-12 text-brand">{scoreExt}</p>}
  </Card>
);
