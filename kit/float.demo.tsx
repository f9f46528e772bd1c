import { pages } from '../src/core/pages';
import { AppBar } from '../src/kit/AppBar';
import { FloatDropZone } from '../src/news/float/FloatDropZone';
import { NewsFloatView } from '../src/news/float/NewsFloatView';
import { NewsFloatWindow } from '../src/news/float/NewsFloatWindow';
import { NewsEntity } from '../src/news/NewsEntity';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const news = [
  new NewsEntity({ id: 1, type: 1, title: '绝杀！' }),
  new NewsEntity({ id: 2, type: 1, title: '二〇二六赛季全国青少年足球超级联赛总决赛今晚打响，两队首发名单公布' }),
  new NewsEntity({
    id: 3,
    type: 2,
    content: '主队这一脚远射太漂亮了👍🏽 \n守门员根本没有反应过来，回放看了十遍还是觉得不可思议，年度最佳进球提前锁定',
  }),
  new NewsEntity({ id: 4, type: 2 }),
  new NewsEntity({ id: 5, type: 1, title: '伤病名单更新' }),
  new NewsEntity({ id: 6, type: 1, title: '第六篇' }),
];

const Article = () => (
  <>
    <AppBar title="文章" />
    <p className="p-16">从左边缘向右下角拖动</p>
    <FloatDropZone />
  </>
);

export default {
  NewsFloatWindow: () => (
    <div className="relative h-700 overflow-hidden bg-ground p-16">
      <div className="flex flex-wrap gap-10">
        {news.map(item => (
          <KitButton key={item.id} text={`add ${item.id}`} onTap={() => NewsFloatWindow.addNews(item)} />
        ))}
      </div>
      <NewsFloatView />
    </div>
  ),

  FloatDropZone: () => (
    <div className="px-16">
      <KitButton text="article" onTap={() => pages.show('/home/news', { load: async () => ({ default: Article }) })} />
    </div>
  ),
} satisfies Samples;
