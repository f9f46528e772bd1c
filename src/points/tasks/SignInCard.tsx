import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';

/** The look of the days on which the user has not signed in yet. */
const open = [2, 2, 3, 2, 3, 2, 3];

/** On how many days in a row the user has signed in; null when it isn't known. */
export const SignInCard = ({ days }: { days: number | null }) => (
  <Card className="p-12">
    <h2 className="font-medium text-16">连续签到{days ?? '-'}天</h2>
    <div className="mt-12 flex justify-between">
      {open.map((look, i) => {
        const isSigned = (days ?? 0) > i;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a day is its place
          <span key={i} className="flex flex-col items-center gap-4 text-12 text-sub">
            <AssetImage
              name={`check_in_${isSigned ? 1 : look}.png`}
              alt={isSigned ? '已签到' : ''}
              width={30}
              height={30}
            />
            {i + 1}天
          </span>
        );
      })}
    </div>
  </Card>
);
