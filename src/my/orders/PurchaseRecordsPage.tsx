import { useState } from 'react';
import { LoginFirst } from '../../account/LoginFirst';
import { PagedList } from '../../core/PagedList';
import { LoadingSpinner } from '../../kit/LoadingSpinner';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { Pager } from '../../kit/tabs/Pager';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { OrderApi } from './OrderApi';
import type { OrderRecordEntity } from './OrderRecordEntity';
import { PurchaseRecordCard } from './PurchaseRecordCard';
import { PurchaseType } from './PurchaseType';

const types = Object.keys(PurchaseType) as PurchaseType[];
const titles = types.map(type => PurchaseType[type].title);

/** All that the user has bought. */
export default function PurchaseRecordsPage() {
  const tabs = useTabs();
  return (
    <PageFrame title="我的订单">
      <TabBar labels={titles} {...tabs} layout="around" className="h-40 shrink-0 bg-white text-14" tabClass="px-2" />
      <Pager {...tabs}>
        {types.map(type => (
          <LoginFirst key={type}>
            <Orders type={type} />
          </LoginFirst>
        ))}
      </Pager>
    </PageFrame>
  );
}

const cells = Object.fromEntries(
  types.map(type => [type, ({ row }: CellProps<OrderRecordEntity>) => <PurchaseRecordCard record={row} type={type} />]),
);

function Orders({ type }: { type: PurchaseType }) {
  const [orders] = useState(
    () => new PagedList((page, how) => OrderApi.orderList(type, page, how), { personal: true }),
  );
  // Something may have been bought or paid back.
  useVisits(orders);
  return (
    <PagedRows
      list={orders}
      cell={cells[type]!}
      empty="你还没有订单哦"
      rowHeight={180}
      loadingView={
        <div className="grid h-50 place-items-center">
          <LoadingSpinner size={20} />
        </div>
      }
    />
  );
}
