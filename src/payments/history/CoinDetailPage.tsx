/*
 * Shows one change of the balance, whose id comes as the args of the page. CoinDetail loads it
 * with PayApi.coinDetail and hands it to Cards. While it loads, Cards gets null and draws the same
 * two cards with dashes, so the layout stands before the data arrives.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LoginFirst } from '../../account/LoginFirst';
import { rewriteTime } from '../../core/DateFormatUtils';
import { Loaded } from '../../core/Loaded';
import { Card } from '../../kit/Card';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { PayApi } from '../PayApi';
import type { CoinDetailEntity } from './CoinDetailEntity';

/** One change of the balance. */
export default function CoinDetailPage({ args: goldId }: { args: string }) {
  return (
    <PageFrame title="订单详情">
      <LoginFirst>
        <CoinDetail goldId={goldId} />
      </LoginFirst>
    </PageFrame>
  );
}

const CoinDetail = observer(({ goldId }: { goldId: string }) => {
  // The initializer runs once per mount and keeps the goldId of the first render. Another goldId
  // needs a new mount to be loaded.
  const [detail] = useState(() => new Loaded(how => PayApi.coinDetail(goldId, how), { personal: true }));
  return (
    <Scroller className="px-8">
      <LoadingWidget load={detail} loadingView={<Cards data={null} />}>
        {data => <Cards data={data} />}
      </LoadingWidget>
    </Scroller>
  );
});

/**
 * The loose comparison leaves out the row of the description for null and undefined alike, so it
 * is also absent while data is null. The other rows stay in place.
 */
const Cards = ({ data }: { data: CoinDetailEntity | null }) => (
  <>
    <Card className="mt-10 flex h-153 flex-col items-center gap-20 pt-30">
      <h2 className="text-16">{data?.title ?? '-'}</h2>
      <p className="flex items-baseline gap-3 font-medium">
        <span className="text-[36px] leading-none">{data?.goldChange ?? '-'}</span>
        <span className="text-20">球币</span>
      </p>
    </Card>
    <Card className="mt-10 px-8 pt-10">
      <dl className="text-15">
        <Row label="当前状态" value={data?.status} />
        <Row label="交易种类" value={data?.memo} />
        <Row label="交易时间" value={rewriteTime(data?.createTime, 'yyyy-MM-dd HH:mm:ss')} />
        <Row label="交易方式" value={data?.payType} />
        <Row label="交易单号" value={data?.goldId} />
        <Row label="金币余额" value={data?.goldAfter} />
        {data?.description != null && <Row label="备注信息" value={data.description} />}
      </dl>
    </Card>
  </>
);

/**
 * The dash stands in for null and undefined; an empty text from the server stays empty.
 */
const Row = ({ label, value }: { label: string; value: string | null | undefined }) => (
  <div className="flex gap-28 pb-10">
    <dt className="shrink-0 text-[#a9a9a9]">{label}</dt>
    <dd className="wrap-anywhere min-w-0 flex-1">{value ?? '-'}</dd>
  </div>
);
