import { pages } from '../../core/pages';
import { oneLine } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { NetworkImage } from '../../kit/NetworkImage';
import type { NewsHotAuthorEntity } from './NewsHotAuthorEntity';

/** Authors whom the news recommend, side by side. */
export const HotAuthorsCard = ({ authors }: { authors: readonly NewsHotAuthorEntity[] }) => (
  <Card className="mx-8 mb-8 flex h-190 flex-col">
    <header className="flex h-44 shrink-0 items-center gap-6 px-12">
      <AssetImage name="star.png" width={20} />
      <h2 className="min-w-0 flex-1 truncate font-medium text-15">关注他们，及时获取赛场信息</h2>
      <button
        type="button"
        className="touch-40 flex items-center gap-4 text-13 text-faint"
        onClick={() => void pages.push('/expert/all', { args: 0 })}
      >
        全部
        <AssetImage name="arrow_right.png" width={6} />
      </button>
    </header>
    <ul className="hide-bar flex flex-1 gap-8 overflow-x-auto px-12 pb-12">
      {authors.map(({ id, info, infoHot, logo, name }) => (
        <li key={id} className="h-full w-104 shrink-0">
          <button
            type="button"
            className="flex size-full flex-col items-center gap-6 rounded-8 bg-ground px-8 pt-10"
            onClick={() => void pages.push('/user/page', { args: id, params: { type: '1' } })}
          >
            <span className="relative">
              <NetworkImage src={logo} fallback="my_person.png" className="size-44 rounded-full" />
              {(infoHot ?? 0) > 0 && (
                <AssetImage name="fire.png" width={16} alt="热门" className="absolute right-0 bottom-0" />
              )}
            </span>
            <span className="w-full truncate text-center text-14">{name}</span>
            <span className="wrap-anywhere line-clamp-2 w-full text-center text-11 text-faint">{oneLine(info)}</span>
          </button>
        </li>
      ))}
    </ul>
  </Card>
);
