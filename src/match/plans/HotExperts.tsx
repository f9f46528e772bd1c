import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import type { HotExpertEntity } from '../../experts/HotExpertEntity';
import { AssetImage } from '../../kit/AssetImage';
import { useLoad } from '../../kit/list/useLoad';
import { NetworkImage } from '../../kit/NetworkImage';
import { TagChip } from '../../kit/TagChip';
import { useMatch } from '../detail/MatchDetailController';
import { MatchPlansController } from './MatchPlansController';

/** The best experts of the match's league, if there are any. */
export const HotExperts = observer(() => {
  const { sport } = useMatch();
  const { hotExperts, league } = useFound(MatchPlansController);
  useLoad(hotExperts);
  if (!hotExperts.value?.length) return null;

  const openTop = () => void pages.push('/expert/top', { args: sport.sportsId - 1, params: { onlySale: '1' } });
  return (
    <section className="mx-8 mt-8 rounded-8 bg-linear-to-b from-[#f8705f] to-[#fbd0ca] p-8 pt-0 shadow-card">
      <div className="flex h-40 items-center justify-between gap-8 text-white">
        <h3 className="truncate font-semibold text-16">{league.name}专家榜</h3>
        <button type="button" className="touch-40 flex shrink-0 items-center text-12" onClick={openTop}>
          更多专家
          <AssetImage name="arrow_right_48.png" width={16} tint="white" />
        </button>
      </div>
      <ul className="grid grid-cols-5 gap-y-12 rounded-8 bg-white py-12">
        {hotExperts.value.map(expert => (
          <Expert key={expert.userId} expert={expert} type={sport.adName} />
        ))}
      </ul>
    </section>
  );
});

const Expert = ({
  expert: { userId, userLogo, userName, value, cnt },
  type,
}: {
  expert: HotExpertEntity;
  type: string;
}) => (
  <li className="min-w-0 text-center">
    <button
      type="button"
      className="flex w-full flex-col items-center px-2"
      onClick={() => void pages.push('/user/page', { args: userId, params: { type: '1', index: type } })}
    >
      <span className="relative">
        <NetworkImage src={userLogo} className="size-40 rounded-full" />
        {!!cnt && (
          <span className="absolute -top-2 -right-6 min-w-16 rounded-full bg-brand px-4 text-10 text-white leading-16">
            {cnt}
          </span>
        )}
      </span>
      <span className="mt-4 w-full truncate text-12">{userName}</span>
      <TagChip text={value} kind={6} fontSize={10} />
    </button>
  </li>
);
