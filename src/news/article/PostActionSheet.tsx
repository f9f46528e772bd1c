import { observer } from 'mobx-react-lite';
import type { Page } from '../../core/Page';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { CancelRow } from '../../kit/sheet/CancelRow';
import { DraggableSheet } from '../../kit/sheet/DraggableSheet';
import { LocalStore } from '../../server/LocalStore';
import { NewsFloatWindow } from '../float/NewsFloatWindow';
import type { NewsEntity } from '../NewsEntity';
import { deletePost } from '../posts/deletePost';
import { collected } from './collected';

export const PostActionSheet = {
  /** Offers what can be done with an article or post, and on its own page, besides reading it. */
  show: (news: NewsEntity, page: Page) => pages.popup('sheet', () => <Actions news={news} page={page} />),
};

const Actions = observer(({ news, page }: { news: NewsEntity; page: Page }) => {
  const id = news.id ?? 0;
  const isCollected = collected.has(news);
  const isOwn = news.isPost && news.publisherId === LocalStore.loginAuth?.userId;
  const isKept = NewsFloatWindow.existNews(id);
  return (
    <DraggableSheet title="更多操作">
      <div className="flex gap-20 px-20 py-24">
        <Action
          name={isCollected ? '取消收藏' : '收藏'}
          icon={isCollected ? 'news_collect_big1.png' : 'news_collect_big.png'}
          onTap={() => void collected.toggle(news)}
        />
        <Action
          name={isKept ? '取消浮窗' : '浮窗'}
          icon={isKept ? 'news_float_cancel.png' : 'news_float.png'}
          onTap={() => (isKept ? NewsFloatWindow.delNews(id) : void NewsFloatWindow.addNews(news))}
        />
        {isOwn && <Action name="删除" icon="news_delete.png" onTap={() => void deletePost(id, page)} />}
      </div>
      <CancelRow className="text-faint" />
    </DraggableSheet>
  );
});

/** Closes the sheet before it acts. */
const Action = ({ name, icon, onTap }: { name: string; icon: string; onTap: () => void }) => {
  const sheet = usePage();
  return (
    <button
      type="button"
      className="flex flex-col items-center gap-4 text-12"
      onClick={() => {
        sheet.close();
        onTap();
      }}
    >
      <AssetImage name={icon} width={50} height={50} className="rounded-12 bg-[#f7f7f7]" />
      {name}
    </button>
  );
};
