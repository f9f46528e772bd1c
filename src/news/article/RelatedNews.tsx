import { observer } from 'mobx-react-lite';
import { AppConfig } from '../../resources/AppConfig';
import { NewsCell } from '../NewsCell';
import type { NewsEntity } from '../NewsEntity';

/** Other news that go with an article or video, unless the server hides them from this channel. */
export const RelatedNews = observer(({ news: { list, classId } }: { news: NewsEntity }) => {
  if (!list?.length || !AppConfig.current.showRelative) return null;
  return (
    <section>
      <h2 className="px-16 py-12 font-medium text-16">相关资讯</h2>
      {list.map(other => (
        <NewsCell key={other.id} news={other} classId={classId} imgStyle={2} />
      ))}
    </section>
  );
});
