import { useEffect } from 'react';
import { useController } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { NetworkImage } from '../../kit/NetworkImage';
import { PageFrame } from '../../kit/PageFrame';
import { RoundedButton } from '../../kit/RoundedButton';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { repeat, Skeleton } from '../../kit/state/Skeleton';
import { TabBar } from '../../kit/tabs/TabBar';
import { onEvent } from '../../platform/analytics';
import { FollowButton } from '../FollowButton';
import { LoginFirst } from '../LoginFirst';
import type { FocusUserEntity } from './FocusUserEntity';
import { MyFocusController } from './MyFocusController';

/** Whom the user follows, and the way to more of them. */
export default function MyFocusPage() {
  const { people, report, visit } = useController(() => new MyFocusController());
  useEffect(visit, [visit]);
  return (
    <PageFrame
      title={<TabBar labels={['用户']} index={0} onIndex={report} className="h-44 text-18" tabClass="px-12" />}
      footer={
        <div className="p-8">
          <RoundedButton
            className="h-48 w-full rounded-8 bg-brand text-16 text-white"
            onTap={() => void pages.push('/expert/all', { args: 0 })}
          >
            关注更多用户
          </RoundedButton>
        </div>
      }
    >
      <LoginFirst>
        <PagedRows list={people} cell={PersonCell} rowHeight={70} empty="暂无关注" loadingView={<LoadingPeople />} />
      </LoginFirst>
    </PageFrame>
  );
}

function open({ userId }: FocusUserEntity) {
  onEvent('wd_wdgz_djzj');
  void pages.push('/user/page', { args: userId, params: { type: '1' } });
}

const PersonCell = ({ row: person, first, last }: CellProps<FocusUserEntity>) => (
  <div
    className={`relative mx-8 flex h-70 items-center gap-8 bg-white px-16 ${first ? 'mt-8 rounded-t-8' : 'border-line border-t-[0.5px]'} ${last ? 'rounded-b-8' : ''}`}
  >
    <button
      type="button"
      aria-label={person.userName ?? ''}
      className="absolute inset-0"
      onClick={() => open(person)}
    />
    <NetworkImage src={person.userLogo} fallback="my_person.png" className="size-40 rounded-full" />
    <span className="min-w-0 flex-1 truncate font-medium text-14">{person.userName}</span>
    <FollowButton userId={person.userId} focus={1} />
  </div>
);

const row = (
  <div className="mx-8 flex h-70 items-center gap-8 border-line border-b-[0.5px] bg-white px-16">
    <ShimmerBox className="size-40 rounded-full" />
    <ShimmerBox className="h-16 w-100" />
  </div>
);

const LoadingPeople = () => (
  <Skeleton>
    <div className="h-8" />
    {repeat(12, row)}
  </Skeleton>
);
