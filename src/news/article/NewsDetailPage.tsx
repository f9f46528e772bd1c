import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { UserAppBarTitle } from '../../account/UserAppBarTitle';
import { useController, usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { toInt } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { BelowScreen } from '../../kit/list/BelowScreen';
import { slideTo } from '../../kit/list/slideTo';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { onEvent } from '../../platform/analytics';
import { CommentBar } from '../comments/CommentBar';
import { CommentList } from '../comments/CommentList';
import { NewsCommentsController } from '../comments/NewsCommentsController';
import { NewsPostCell } from '../NewsPostCell';
import { NewsArticleBody } from './NewsArticleBody';
import { NewsDetailController } from './NewsDetailController';
import { PostActionSheet } from './PostActionSheet';
import { ReadOn } from './ReadOn';

/** How far the page scrolls until its bar names the publisher. */
const start = 60;

/** An article or post. Who has only the news finds nothing here that leads on. */
export default observer(function NewsDetailPage({ args: id }: { args: number }) {
  const page = usePage();
  const simple = page.name === '/zixun/detial';
  const detail = useController(() => new NewsDetailController(id, toInt(page.params.classId)));
  const comments = useController(() => new NewsCommentsController(id));
  const [isScrolled, setScrolled] = useState(false);
  const scroller = useRef<HTMLDivElement>(null);
  const commentList = useRef<HTMLDivElement>(null);
  const news = detail.news.value;

  async function showActions() {
    onEvent('zxxq', { zxxq: 1 });
    // A tap may come before the article.
    await detail.news.look();
    if (detail.news.value && page === pages.top) void PostActionSheet.show(detail.news.value, page);
  }

  /** To the comments, and from anywhere below the top back there. */
  function goToComments() {
    const [page, list] = [scroller.current!, commentList.current!];
    const isBelowTop = page.scrollTop > 0;
    const topOf = (element: HTMLElement) => element.getBoundingClientRect().top;
    slideTo(page, () => (isBelowTop ? 0 : page.scrollTop + topOf(list) - topOf(page)));
  }

  const publisher = isScrolled && !simple && news;
  return (
    <PageFrame
      wide={!!publisher}
      title={
        publisher ? (
          <UserAppBarTitle userId={news.publisherId} focus={news.focus} logo={news.logo} name={news.publicerName} />
        ) : (
          '内容详情'
        )
      }
      actions={
        !simple && (
          <button type="button" aria-label="更多" className="touch-40 mr-16" onClick={() => void showActions()}>
            <AssetImage name="news_detail_more.png" width={24} />
          </button>
        )
      }
      footer={!simple && news && <CommentBar news={news} comments={comments} onComments={goToComments} />}
    >
      <Scroller
        ref={scroller}
        className={`flex flex-col ${simple ? 'bg-white' : ''}`}
        onScroll={({ currentTarget: { scrollTop } }) => scrollTop !== start && setScrolled(scrollTop > start)}
      >
        <LoadingWidget load={detail.news}>
          {news => (
            <>
              {news.isPost ? (
                <NewsPostCell data={news} detail simple={simple} />
              ) : (
                <NewsArticleBody news={news} simple={simple} />
              )}
              {!simple && (
                <>
                  <BelowScreen>
                    <ReadOn plans={detail.plans} news={news} />
                  </BelowScreen>
                  {/* There from the start: the bar leads to it. */}
                  <div ref={commentList} className="mt-8 flex min-h-full flex-col">
                    <BelowScreen>
                      <CommentList comments={comments} className="grow" />
                    </BelowScreen>
                  </div>
                </>
              )}
            </>
          )}
        </LoadingWidget>
      </Scroller>
    </PageFrame>
  );
});
