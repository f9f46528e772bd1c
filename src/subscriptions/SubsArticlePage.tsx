import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { pages } from '../core/pages';
import { useVisits } from '../kit/list/useVisits';
import { PageFrame } from '../kit/PageFrame';
import { Scroller } from '../kit/Scroller';
import { LoadingWidget } from '../kit/state/LoadingWidget';
import { FloatingPayBar } from '../payments/page/FloatingPayBar';
import { loadArticle } from './loadArticle';
import { SubsArticleView } from './SubsArticleView';

/** What an expert has written for subscribers. */
export default observer(function SubsArticlePage({ args: id }: { args: number }) {
  const [load] = useState(() => loadArticle(id));
  // The user may come back as a subscriber.
  useVisits(load);
  const article = load.value;
  return (
    <PageFrame className="bg-white">
      <Scroller className="pb-0">
        <LoadingWidget load={load} data={article?.id}>
          {article => <SubsArticleView article={article} />}
        </LoadingWidget>
      </Scroller>
      {article?.id != null && article.read === false && (
        <FloatingPayBar label="订阅TA" onTap={() => void pages.push('/pick/subs/pay', { args: article.expertId })}>
          <b className="font-medium text-brand">{article.priceLine}</b>
        </FloatingPayBar>
      )}
    </PageFrame>
  );
});
