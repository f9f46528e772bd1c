import { useState } from 'react';
import { LoginFirst } from '../../account/LoginFirst';
import { PagedList } from '../../core/PagedList';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { PageFrame } from '../../kit/PageFrame';
import { PointsApi } from '../PointsApi';
import type { PointsRecordEntity } from './PointsRecordEntity';

/** All points that have come and gone. */
export default function PointsHistoryPage() {
  return (
    <PageFrame title="积分明细" clear>
      <LoginFirst>
        <PointsHistory />
      </LoginFirst>
    </PageFrame>
  );
}

function PointsHistory() {
  const [records] = useState(() => new PagedList(PointsApi.getPointsHistory, { personal: true }));
  return <PagedRows list={records} cell={PointsCell} rowHeight={76} onlyRead />;
}

const PointsCell = ({ row: { sign, message, createTime, points } }: CellProps<PointsRecordEntity>) => {
  const hasCome = sign === 1;
  return (
    <Card className="mx-8 mt-10 flex items-center gap-10 p-12">
      <AssetImage name={`task_point_${hasCome || sign === null ? 1 : 2}.png`} width={40} />
      <div className="min-w-0 flex-1">
        <h2 className="font-medium text-15">{message}</h2>
        <p className="mt-2 text-12 text-faint">{createTime}</p>
      </div>
      <span className={`shrink-0 text-15 ${hasCome ? 'text-brand' : 'text-[#2766d6]'}`}>
        {hasCome ? '+' : '-'}
        {points ?? 0}积分
      </span>
    </Card>
  );
};
