/*
 * Lets the user pick a picture from a grid, see it large, and then confirm it as the new avatar.
 * The choice is state of the page, because the grid sets it and the button in the footer reads it.
 * Choosing sends nothing; the confirmation does, and closes the page when the picture has been
 * saved.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { explain, Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { usePage } from '../../core/PageStackView';
import { ToastUtils } from '../../core/ToastUtils';
import { waitFor } from '../../core/waitFor';
import { Card } from '../../kit/Card';
import { useLoad } from '../../kit/list/useLoad';
import { NetworkImage } from '../../kit/NetworkImage';
import { PageFrame } from '../../kit/PageFrame';
import { RoundedButton } from '../../kit/RoundedButton';
import { Scroller } from '../../kit/Scroller';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { LoginFirst } from '../LoginFirst';
import { User } from '../User';
import { UserApi } from '../UserApi';
import { saveAvatar } from './changeAvatar';

/**
 * A function, so that it compares with the avatar at the time of the tap rather than with an
 * earlier one.
 */
const isOwn = (avatar: string) => User.userInfo?.avatar === avatar;

const change = oneAtATime(async (avatar: string | null, page: Page) => {
  // Nothing chosen and the picture already in use end the same way: a word to the user, no
  // request, and the page stays open.
  if (!avatar || isOwn(avatar)) return ToastUtils.show('头像未更改');
  // On a failure the page stays with the choice intact, so another tap can try again.
  if ((await waitFor(page.signal, explain('头像替换'), () => saveAvatar(avatar))) instanceof Failure) return;
  ToastUtils.show('头像替换成功');
  page.close();
});

/** Lets users take one of the pictures that the server offers for their own. */
export default observer(function SystemAvatarsPage() {
  const page = usePage();
  const [chosen, choose] = useState<string | null>(null);
  // The button depends on the login, since without one LoginFirst stands before the pictures and
  // there is nothing to confirm.
  return (
    <PageFrame
      title="头像替换"
      clear
      footer={
        User.isLogin && (
          <div className="p-8">
            <RoundedButton
              className="h-44 w-full rounded-8 bg-brand text-16 text-white"
              onTap={() => void change(chosen, page)}
            >
              确认替换
            </RoundedButton>
          </div>
        )
      }
    >
      <LoginFirst>
        <Avatars chosen={chosen} onChoose={choose} />
      </LoginFirst>
    </PageFrame>
  );
});

/**
 * Serves the large preview and the grid alike. The source may be missing, as before the profile
 * has loaded.
 */
const Portrait = ({ src }: { src: string | null | undefined }) => (
  <NetworkImage src={src} fallback="my_person.png" className="size-80 rounded-full bg-line" />
);

const Avatars = observer(({ chosen, onChoose }: { chosen: string | null; onChoose: (avatar: string) => void }) => {
  // Made once for as long as the grid is mounted. Creating it at each render would drop the loaded
  // pictures whenever a choice redraws the grid.
  const [avatars] = useState(() => new Loaded(UserApi.getSystemAvatar));
  // The preview falls back to the user's own avatar until something is chosen, so the profile is
  // needed as well.
  useLoad(User.profile);
  // A choice is known by its address, not its place. If the same picture comes second and fifth,
  // choosing either marks both.
  return (
    <Scroller className="flex flex-col gap-8 p-8 *:shrink-0">
      <Card className="grid h-160 place-items-center">
        <Portrait src={chosen ?? User.userInfo?.avatar} />
      </Card>
      <LoadingWidget load={avatars} emptyView={null}>
        {pictures => (
          <Card className="grid grid-cols-3">
            {pictures.map((avatar, i) => (
              <button
                // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice
                key={i}
                type="button"
                aria-label={`头像${i + 1}`}
                aria-pressed={avatar === chosen}
                className={`grid h-140 place-items-center ${avatar === chosen ? 'rounded-8 border border-brand bg-brand/10' : ''}`}
                onClick={() => onChoose(avatar)}
              >
                <Portrait src={avatar} />
              </button>
            ))}
          </Card>
        )}
      </LoadingWidget>
    </Scroller>
  );
});
