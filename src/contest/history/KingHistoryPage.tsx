import { useState } from 'react';
import { LoginFirst } from '../../account/LoginFirst';
import { PagedList } from '../../core/PagedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { ContestApi } from '../ContestApi';
import { KingDayCard } from './KingDayCard';

/** All that the user has guessed, day by day. */
export default function KingHistoryPage() {
  return (
    <PageFrame title="预测记录" className="bg-[#f5f7fa]">
      <LoginFirst>
        <KingHistory />
      </LoginFirst>
    </PageFrame>
  );
}

function KingHistory() {
  const [days] = useState(() => new PagedList(ContestApi.getKingHistory, { personal: true }));
  useVisits(days);
  return <PagedRows list={days} cell={KingDayCard} rowHeight={400} empty="暂无记录，快去预测吧" />;
}
