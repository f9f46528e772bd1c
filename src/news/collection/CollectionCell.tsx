import { rewriteTime } from '../../core/DateFormatUtils';
import { Block } from '../../kit/Block';
import { jumpWithJsonStr } from '../../kit/jump';
import type { CellProps } from '../../kit/list/GroupedList';
import { NetworkImage } from '../../kit/NetworkImage';
import type { CollectionEntity } from './CollectionEntity';

/** Leads back to what has been collected, as long as that is there. */
export function CollectionCell({ row: item }: CellProps<CollectionEntity>) {
  const { infoTitle, infoAuthor, infoImg, createTime, href } = item;
  const jump = item.isThere ? href?.params : null;
  const day = rewriteTime(createTime, 'yyyy/MM/dd');
  return (
    <Block
      className="mx-8 mt-8 flex h-95 items-center gap-12 px-12"
      {...(jump && { onTap: () => jumpWithJsonStr(JSON.stringify(jump)) })}
    >
      <div className="flex h-70 min-w-0 flex-1 flex-col justify-between">
        <p className={`wrap-anywhere line-clamp-2 text-15 ${item.isThere ? '' : 'text-faint'}`}>
          {item.isThere ? infoTitle : '该收藏内容已被删除'}
        </p>
        <p className="truncate text-12 text-faint">{[day && `收藏于${day}`, infoAuthor].filter(Boolean).join(' · ')}</p>
      </div>
      {infoImg && <NetworkImage src={infoImg} className="h-70 w-94 rounded-4" />}
    </Block>
  );
}
