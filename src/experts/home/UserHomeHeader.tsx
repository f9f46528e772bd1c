/*
 * Draws the top of a home page from the controller that the page has set up: portrait, counts,
 * name, honours, leagues and introduction. It is on screen before the person is loaded, so missing
 * values have fallbacks, such as a default portrait or a set phrase for the introduction. The
 * button beside the name lets users edit their own page and follow anybody else's.
 */
import { observer } from 'mobx-react-lite';
import { FollowButton } from '../../account/FollowButton';
import { pages } from '../../core/pages';
import { oneLine } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { useVisits } from '../../kit/list/useVisits';
import { NetworkImage } from '../../kit/NetworkImage';
import { RoundedButton } from '../../kit/RoundedButton';
import { TagChip } from '../../kit/TagChip';
import { userId } from '../../server/LocalStore';
import { HomeLeagues } from './HomeLeagues';
import { useHome } from './UserHomeController';

/**
 * Shared by the edit and the follow button, so the row looks the same on both kinds of page.
 */
const buttonSize = 'h-30 w-80';

/** Who it is: on a white card over a picture. */
export const UserHomeHeader = observer(() => {
  const home = useHome();
  // The id is the one that the page was opened with. Comparing it with the user's own needs no
  // answer from the server, so one's own page doesn't show a follow button while it loads. For
  // others, home.person supplies that single id until both are known. If the load fails because
  // the person is gone, there is no button.
  const { data, id } = home;
  useVisits(home.home);
  // The portrait is 80 high in a row of 60 and aligned to its bottom, so it rises 20 above the
  // white card into the picture. An introduction that is empty, not just missing, also gets the
  // set phrase, hence || and not ??.
  return (
    <div className="relative overflow-clip bg-brand pt-[calc(71px+env(safe-area-inset-top))]">
      <AssetImage name="user_header_bg.png" className="absolute inset-x-0 top-0 w-full max-w-none" />
      <div className="relative rounded-t-12 bg-white px-16 pb-12 text-12">
        <div className="flex h-60 items-end justify-between">
          <NetworkImage src={data?.userLogo} fallback="my_person.png" className="size-80 rounded-full" />
          <dl className="flex min-w-0 flex-1 justify-end divide-x-[0.5px] divide-hollow">
            <Count value={data?.fansCnt} label="粉丝" />
            <Count value={data?.focusCnt} label="关注" />
            <Count value={data?.likeCnt} label="赞" />
          </dl>
        </div>
        <div className="mt-9 flex h-30 items-center justify-between gap-8">
          <h2 className="truncate font-medium text-20">{data?.userName}</h2>
          {id === userId() ? (
            <RoundedButton
              className={`${buttonSize} shrink-0 rounded-4 border-[0.5px] border-hollow text-13 text-sub`}
              onTap={() => void pages.push('/my/editInfo')}
            >
              编辑资料
            </RoundedButton>
          ) : (
            !home.home.failure?.isGone && (
              <FollowButton
                userId={home.person.userId}
                expertId={home.person.expertId}
                focus={data?.isFocus}
                className={buttonSize}
              />
            )
          )}
        </div>
        {!!data?.tagItems?.length && (
          <div className="mt-11 flex gap-4">
            <AssetImage name="user_tag_icon.png" width={16} className="self-start" />
            <span className="shrink-0">荣誉认证：</span>
            <ul className="flex flex-wrap gap-x-8 gap-y-6">
              {data.tagItems.map(({ name, style }, i) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a tag is its place
                <li key={i}>
                  <TagChip text={name} kind={style ?? 0} />
                </li>
              ))}
            </ul>
          </div>
        )}
        <HomeLeagues />
        <p className="wrap-anywhere mt-11 line-clamp-2 text-sub">{oneLine(data?.introduction) || '暂无介绍'}</p>
      </div>
    </div>
  );
});

/**
 * The label comes first in the markup, as a description list needs it, and the reversed column
 * puts the value on top. A count of 0 stays 0; only a missing one becomes a dash.
 */
const Count = ({ value, label }: { value: number | null | undefined; label: string }) => (
  <div className="flex min-w-0 max-w-80 flex-1 flex-col-reverse items-center">
    <dt className="text-14 text-sub">{label}</dt>
    <dd className="font-medium text-16">{value ?? '-'}</dd>
  </div>
);
