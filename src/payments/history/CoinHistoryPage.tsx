/*
 * Lists the changes of the balance page by page, under a header for each month. CoinHistory keeps
 * a PagedList fed by PayApi.getCoinHistory, and PagedRows gets monthsOf to make sections of its
 * records. A tap on a CoinCell opens the detail page with the id of the record as args.
 */
import { useState } from 'react';
import { LoginFirst } from '../../account/LoginFirst';
import { rewriteTime } from '../../core/DateFormatUtils';
import { PagedList } from '../../core/PagedList';
import { pages } from '../../core/pages';
import { LoadingSpinner } from '../../kit/LoadingSpinner';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { PageFrame } from '../../kit/PageFrame';
import { PayApi } from '../PayApi';
import type { CoinRecordEntity } from './CoinRecordEntity';
import { type Month, monthsOf } from './monthsOf';

/** All coins that have come and gone. */
export default function CoinHistoryPage() {
  return (
    <PageFrame title="球币明细">
      <LoginFirst>
        <CoinHistory />
      </LoginFirst>
    </PageFrame>
  );
}

/**
 * A component of its own within LoginFirst, so that the PagedList is not made before LoginFirst
 * renders its children.
 */
function CoinHistory() {
  const [records] = useState(() => new PagedList(PayApi.getCoinHistory, { personal: true }));
  // The row height of 88 is the 80 of the button in CoinCell and the 8 of its margin below, so a
  // change there has to be made here too.
  return (
    <PagedRows
      list={records}
      cell={CoinCell}
      sectionsOf={monthsOf}
      header={MonthHeader}
      rowHeight={88}
      loadingView={
        <div className="grid h-50 place-items-center">
          <LoadingSpinner size={20} />
        </div>
      }
    />
  );
}

const MonthHeader = ({ section }: { section: Month }) => (
  <h2 className="h-30 bg-ground px-16 text-12 text-sub leading-30">{section.title}</h2>
);

const CoinCell = ({ row }: CellProps<CoinRecordEntity>) => {
  // The amount has no sign, so goldSign supplies it: 5 reads +5.00 when goldSign is 1, and -5.00
  // for any other value, null included.
  const isIncome = row.goldSign === 1;
  return (
    <button
      type="button"
      className="card mx-8 mb-8 flex h-80 w-[calc(100%-16px)] flex-col justify-center gap-4 px-12"
      onClick={() => void pages.push('/my/coin/detail', { args: row.id })}
    >
      <span className="flex w-full justify-between gap-8 text-16">
        <span className="truncate">{row.memo}</span>
        <span className={`font-medium ${isIncome ? 'text-brand' : ''}`}>
          {isIncome ? '+' : '-'}
          {(row.goldChange ?? 0).toFixed(2)}
        </span>
      </span>
      <span className="flex w-full justify-between gap-8 text-12 text-sub">
        <span>{rewriteTime(row.createTime, 'MM-dd HH:mm')}</span>
        <span>余额 {(row.goldAfter ?? 0).toFixed(2)}</span>
      </span>
    </button>
  );
};
