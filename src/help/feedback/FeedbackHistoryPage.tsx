import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LoginFirst } from '../../account/LoginFirst';
import { Loaded } from '../../core/Loaded';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { Block } from '../../kit/Block';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { HelpApi } from '../HelpApi';
import type { FeedbackEntity } from './FeedbackEntity';

/** What the user has told the service, and what it has answered. */
export default function FeedbackHistoryPage() {
  return (
    <PageFrame title="反馈记录" clear>
      <Scroller className="flex flex-col gap-8 px-8 pt-8 pb-[calc(16px+env(safe-area-inset-bottom))] *:shrink-0">
        <LoginFirst>
          <Records />
        </LoginFirst>
      </Scroller>
    </PageFrame>
  );
}

const Records = observer(() => {
  const [history] = useState(() => new Loaded(HelpApi.getFeedbackHistory, { personal: true }));
  useVisits(history);
  return (
    <LoadingWidget load={history}>
      {rows =>
        rows.map((feedback, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: not all have an id
          <Record key={i} feedback={feedback} />
        ))
      }
    </LoadingWidget>
  );
});

const Record = ({ feedback }: { feedback: FeedbackEntity }) => (
  <Block className="px-12 text-14" onTap={() => void pages.push('/my/feedbackDetail', { args: feedback })}>
    <p className="flex h-40 items-center gap-6 border-line border-b-[0.5px] text-12 text-faint">
      {feedback.sentAt}
      <span className="ml-auto">{feedback.state}</span>
      <AssetImage name="arrow_right.png" width={6} height={10} />
    </p>
    <div className="flex flex-col gap-8 py-10">
      <Line label="问题类型：" text={feedback.typeName} />
      <Line label="问题描述：" text={feedback.suggest} />
      {feedback.reply && <Line label="处理结果：" text={feedback.reply} />}
    </div>
  </Block>
);

const Line = ({ label, text }: { label: string; text: string | null }) => (
  <p className="flex">
    <span className="shrink-0 text-faint">{label}</span>
    <span className="wrap-anywhere line-clamp-3 whitespace-pre-line">{text}</span>
  </p>
);
