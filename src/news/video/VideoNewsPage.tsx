import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useController, usePage } from '../../core/PageStackView';
import { toInt } from '../../core/text';
import { BackButton } from '../../kit/BackButton';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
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
  const [index, setIndex] = useState(0);
  const news = detail.news.value;
  return (
    <PageFrame
      head={news ? <VideoView address={news.video} /> : <Waiting />}
      footer={
        !simple && news && <CommentBar news={news} comments={comments} onComments={() => setIndex(index ? 0 : 1)} />
      }
    >
      <LoadingWidget load={detail.news} data={news} loadingView={<LateSpinner />} emptyView={null}>
        {() =>
          simple ? (
            <Scroller className="bg-white">
              <VideoIntroduction news={news!} simple />
            </Scroller>
          ) : (
            <VideoTabs news={news!} comments={comments} index={index} onIndex={setIndex} />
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
