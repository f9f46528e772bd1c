import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useController, usePage } from '../../core/PageStackView';
import { toInt } from '../../core/text';
import { BackButton } from '../../kit/BackButton';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { useTabs } from '../../kit/tabs/useTabs';
import { VideoView } from '../../kit/video/VideoView';
import { NewsDetailController } from '../article/NewsDetailController';
import { CommentBar } from '../comments/CommentBar';
import { NewsCommentsController } from '../comments/NewsCommentsController';
import { VideoIntroduction } from './VideoIntroduction';
import { VideoTabs } from './VideoTabs';

/** A video, which plays while the user reads about it. Who has only the news finds nothing here that leads on. */
export default observer(function VideoNewsPage({ args: id }: { args: number }) {
  const page = usePage();
  const simple = page.name === '/zixun/video';
  const detail = useController(() => new NewsDetailController(id, toInt(page.params.classId)));
  const comments = useController(() => new NewsCommentsController(id));
  const tabs = useTabs();
  const [isPlaced, setPlaced] = useState(false);
  const news = detail.news.value;
  // What stands below the video comes with its height.
  const content = isPlaced ? news : null;
  return (
    <PageFrame
      head={news ? <VideoView address={news.video} onPlaced={() => setPlaced(true)} /> : <Waiting />}
      footer={
        !simple &&
        content && <CommentBar news={content} comments={comments} onComments={() => tabs.onIndex(tabs.index ? 0 : 1)} />
      }
    >
      <LoadingWidget load={detail.news} data={content} emptyView={<LateSpinner />}>
        {() =>
          simple ? (
            <Scroller className="bg-white">
              <VideoIntroduction news={content!} simple />
            </Scroller>
          ) : (
            <VideoTabs tabs={tabs} news={content!} comments={comments} />
          )
        }
      </LoadingWidget>
    </PageFrame>
  );
});

/** Holds the room of the video, with the way back in its place. */
const Waiting = () => (
  <div className="bg-black pt-[env(safe-area-inset-top)]">
    <div className="aspect-video px-10 py-10">
      <BackButton color="white" />
    </div>
  </div>
);
