import { Scroller } from '../../kit/Scroller';
import { Pager } from '../../kit/tabs/Pager';
import { TabBar } from '../../kit/tabs/TabBar';
import type { Tabs } from '../../kit/tabs/useTabs';
import { RelatedNews } from '../article/RelatedNews';
import { CommentList } from '../comments/CommentList';
import type { NewsCommentsController } from '../comments/NewsCommentsController';
import type { NewsEntity } from '../NewsEntity';
import { VideoIntroduction } from './VideoIntroduction';

interface Props {
  tabs: Tabs;
  news: NewsEntity;
  comments: NewsCommentsController;
}

/** Stand below a video: what it is about, and what users say about it. */
export function VideoTabs({ news, comments, tabs }: Props) {
  return (
    <>
      <TabBar {...tabs} labels={['简介', '评论']} className="h-44 shrink-0 bg-white text-16" />
      <Pager {...tabs}>
        <Scroller className="h-full">
          <VideoIntroduction news={news} />
          <RelatedNews news={news} />
        </Scroller>
        <Scroller className="h-full">
          <CommentList comments={comments} className="min-h-full" />
        </Scroller>
      </Pager>
    </>
  );
}
