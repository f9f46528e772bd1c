import { NewsCell } from '../src/news/NewsCell';
import { NewsEntity } from '../src/news/NewsEntity';
import { NewsPostCell } from '../src/news/NewsPostCell';
import type { Samples } from './KitPage';

let count = 0;

const picture = (id: number) => `/pictures/banner/${id}.svg`;

const news = (fields: object = {}) =>
  new NewsEntity({
    id: ++count,
    type: 1,
    title: '国家德比前瞻：中场的较量将决定胜负，双方都有主力缺阵',
    publicerName: '老顾侃球',
    publicTime: '03-05 19:35',
    pv: '1280阅读',
    imgs: picture(1),
    ...fields,
  });

const post = (fields: object = {}) =>
  new NewsEntity({
    id: ++count,
    type: 2,
    publicerName: '球迷3800',
    publicTime: '03-05 19:35',
    publisherId: '100001',
    logo: '/pictures/avatar/1000.svg',
    summary: '这对老对手又碰上了，期待！首发快出来了，先占个座。你们看好谁？欢迎在评论区留下你的比分预测。',
    content: '这对老对手又碰上了，期待！\n首发快出来了，先占个座。你们看好谁？欢迎在评论区留下你的比分预测。',
    ...fields,
  });

const many = Array.from({ length: 12 }, (_, i) => picture(i)).join();

export default {
  NewsCell: () => (
    <div className="bg-ground pt-8">
      <NewsCell news={news({ top: 1 })} showTime />
      <NewsCell news={news({ imgStyle: 2, isRead: 1 })} showTime />
      <NewsCell news={news({ imgStyle: 3, title: '短标题' })} />
      <NewsCell news={news({ imgStyle: 4, type: 3 })} showTime />
      <NewsCell news={news({ imgStyle: 4, type: 3 })} imgStyle={2} />
    </div>
  ),
  NewsPostCell: () => (
    <div className="bg-ground pt-8">
      <NewsPostCell data={post({ top: 1, h5url: 'https://example.com', likeNum: 7, isLike: 1, commentNum: 3 })} />
      <NewsPostCell data={post({ summary: '', imgs: picture(1) })} />
      <NewsPostCell data={post({ imgs: picture(2), imgRatio: '1.5' })} hideFollow />
      <NewsPostCell data={post({ imgs: picture(3), imgRatio: '1.2' })} />
      <NewsPostCell data={post({ imgs: picture(4), imgRatio: '0.84,2' })} />
      <NewsPostCell data={post({ imgs: many, commentRecord: { comment: '分析得很到位' } })} />
    </div>
  ),
  'NewsPostCell, detail': () => <NewsPostCell detail data={post({ imgs: many, likeNum: 12, top: 1 })} />,
} satisfies Samples;
