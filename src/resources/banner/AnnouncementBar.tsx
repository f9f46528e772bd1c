import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import { NetworkImage } from '../../kit/NetworkImage';
import { followResource } from '../followResource';
import type { ResourceEntity } from '../ResourceEntity';
import { useResources } from '../useResources';
import { TurningLines } from './TurningLines';

interface Props {
  /** Names the place that the notices are meant for. */
  announceKey: string;
  className?: string;
}

/** Short notices that take turns in one line. Without any it takes no room. */
export const AnnouncementBar = observer(({ announceKey, className = '' }: Props) => (
  <TurningLines
    lines={useResources('app_announce', announceKey)}
    line={notice => <Notice notice={notice} />}
    className={`h-30 rounded-4 border-[0.5px] border-line bg-white ${className}`}
  />
));

const Notice = ({ notice }: { notice: ResourceEntity }) => (
  <button
    type="button"
    className="flex h-30 w-full items-center gap-6 px-8 text-left text-12"
    onClick={() => void followResource({ href: notice.href, needLogin: notice.needLogin === 1 ? 1 : 0 })}
  >
    {notice.imgUrl ? (
      <NetworkImage src={notice.imgUrl} className="size-16 round-sign" />
    ) : (
      <AssetImage name="scroll_announce.png" width={16} />
    )}
    <span className="min-w-0 flex-1 truncate">{notice.title}</span>
    {notice.href && <AssetImage name="arrow_right_36.png" width={12} />}
  </button>
);
