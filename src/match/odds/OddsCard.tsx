import { Card } from '../../kit/Card';
import { SideScroller } from '../../kit/SideScroller';
import type { MatchOddsEntity } from './MatchOddsEntity';
import type { OddsPlay, OddsSport } from './OddsSport';
import { columnsOf } from './oddsColumns';

interface Props {
  sport: OddsSport;
  play: OddsPlay;
  companies: readonly MatchOddsEntity[];
  /** Told whether the tap was on the company's name. */
  onTap: (company: MatchOddsEntity, onName: boolean) => void;
}

const rule = 'border-line border-b-[0.5px]';

/** The companies at the left; their first and latest odds beside them, which scroll sideways. */
export function OddsCard({ sport, play, companies, onTap }: Props) {
  const columns = columnsOf(play, sport);
  return (
    <Card className="mx-8 mt-8 mb-30 flex text-center text-12">
      <div className="w-46 shrink-0">
        <p className={`h-32 leading-32 ${rule}`}>公司</p>
        {companies.map((company, i) => (
          <button
            // biome-ignore lint/suspicious/noArrayIndexKey: a company is its place
            key={i}
            type="button"
            className={`flex h-60 w-full items-center justify-center px-1 text-11 ${rule}`}
            onClick={() => onTap(company, true)}
          >
            <span className="wrap-anywhere line-clamp-3">{company.companyName}</span>
          </button>
        ))}
      </div>
      <SideScroller className="min-w-0 flex-1">
        <div>
          <p className={`flex h-32 items-center *:grow ${rule}`}>
            {columns.map(({ head, width }, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
              <span key={i} style={{ width }}>
                {head}
              </span>
            ))}
          </p>
          {companies.map((company, i) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: a company is its place
              key={i}
              type="button"
              className={`flex h-60 w-full flex-col justify-evenly ${rule}`}
              onClick={() => onTap(company, false)}
            >
              {linesOf(company).map(odds => (
                <span key={odds.label} className="flex w-full *:grow">
                  {columns.map(({ width, cell }, i) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
                    <span key={i} className="whitespace-nowrap" style={{ width }}>
                      {cell(odds)}
                    </span>
                  ))}
                </span>
              ))}
            </button>
          ))}
        </div>
      </SideScroller>
    </Card>
  );
}

const linesOf = ({ firstData, firstRate, lastData, lastRate, line }: MatchOddsEntity) => [
  { label: '初', values: firstData, rate: firstRate, line },
  { label: '即', values: lastData, rate: lastRate, line },
];
