import { explain, Failure } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { waitFor } from '../../core/waitFor';
import { addPhotos, photoSources } from '../../kit/photo/addPhotos';
import { OptionSheet } from '../../kit/sheet/OptionSheet';
import { onEvent } from '../../platform/analytics';
import { User } from '../User';
import { UserApi } from '../UserApi';
import { needProfile } from './needProfile';

const sources = [...photoSources, '选一张'];

export const saveAvatar = (avatar: string) =>
  User.change(
    () => UserApi.avatarUpdate(avatar),
    user => user.avatar === avatar,
  );

/** Lets the user change their picture: for a photo, of which they keep a square, or for one that the server offers. */
export const changeAvatar = oneAtATime(async (signal: AbortSignal) => {
  onEvent('wode_pd_xgnc', { wode_pd_xgnc: '1' });
  const user = await needProfile(signal);
  if (!user) return;
  const days = user.avatarUpdateDays ?? 0;
  if (days > 0) return ToastUtils.show(`${days}日后可以修改头像`);

  const source = await OptionSheet.show(sources);
  if (source === photoSources.length) {
    await pages.push('/my/systemAvatars');
    return;
  }
  const [avatar] = await addPhotos(source, { folder: 'avatar', crop: true }, signal);
  if (!avatar) return;
  if ((await waitFor(signal, explain('头像修改'), () => saveAvatar(avatar))) instanceof Failure) return;
  ToastUtils.show('修改头像成功!');
});
