import { useState } from 'react';
import { AssetImage } from '../../kit/AssetImage';
import type { NewsEntity } from '../NewsEntity';
import { NewsFloatWindow } from './NewsFloatWindow';
import { newsLabel } from './newsLabel';

/** The kept articles one below the other. A tap beside them closes the list. */
export function NewsFloatList({ news }: { news: readonly NewsEntity[] }) {
  return (
    <div
      className="absolute inset-0 bg-white/20"
      onClick={event => event.target === event.currentTarget && NewsFloatWindow.expand(false)}
    >
      <ul className="absolute top-[min(320px,100%-308px)] right-8 overflow-hidden rounded-8 bg-white shadow-[0_0_2px_#66666680]">
        {news.map(item => (
          <Row key={item.id} news={item} />
        ))}
      </ul>
    </div>
  );
}

function Row({ news }: { news: NewsEntity }) {
  const [removed, setRemoved] = useState(false);
  const label = newsLabel(news);
  return (
    <li
      className={`flex h-60 w-260 items-center border-line border-b-[0.5px] pl-16 transition duration-200 ${removed ? 'translate-x-full' : ''}`}
      onTransitionEnd={() => removed && NewsFloatWindow.remove(news)}
    >
      <button
        type="button"
        className="flex h-full min-w-0 flex-1 items-center gap-12 text-left text-14 text-sub"
        onClick={() => NewsFloatWindow.open(news)}
      >
        <AssetImage name="float_article.png" width={20} />
        <span className="line-clamp-2 wrap-anywhere">{label}</span>
      </button>
      <button
        type="button"
        data-closer
        aria-label={`移除${label}`}
        className="touch-40 shrink-0 p-12"
        onClick={() => setRemoved(true)}
      >
        <AssetImage name="close.png" width={14} />
      </button>
    </li>
  );
}
