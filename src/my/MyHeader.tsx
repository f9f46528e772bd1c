import { observer } from 'mobx-react-lite';
import { User } from '../account/User';
import { container } from '../core/Container';
import { rewriteTime } from '../core/DateFormatUtils';
import { pages } from '../core/pages';
import { AssetImage } from '../kit/AssetImage';
import { NetworkImage } from '../kit/NetworkImage';
import { onEvent } from '../platform/analytics';
import { userId } from '../server/LocalStore';
import { openOwn } from './openOwn';

function open() {
  onEvent(User.isLogin ? 'wode_pd_xgzl' : 'wode_pd_dl');
  if (User.isLogin) void pages.push('/user/page', { args: userId(), params: { type: '1' } });
  else void container.find('OneTapLoginService').login();
}

/** The user, who leads to their home page or the login, and their tasks. */
export const MyHeader = () => (
  <div className="mx-12 mt-44 mb-22 flex items-center gap-4">
    <Owner />
    <button type="button" aria-label="积分任务" onClick={() => openOwn('wd_qd', '/home/task')}>
      <AssetImage name="my_task.png" width={56} />
    </button>
  </div>
);

const Owner = observer(() => {
  const { avatar, name, isVip, vipEndTime } = User.userInfo ?? {};
  const isMember = isVip === 1;
  return (
    <button
      type="button"
      aria-label={User.isLogin && !name ? '个人主页' : undefined}
      className="flex min-h-72 min-w-0 flex-1 items-center gap-8 text-left"
      onClick={open}
    >
      <span className="relative grid size-72 shrink-0 place-items-center">
        <NetworkImage src={avatar} fallback="my_person.png" className="size-60 rounded-full" />
        {isMember && <AssetImage name="vip_frame.png" width={72} className="absolute inset-0" />}
      </span>
      <span className="flex min-w-0 flex-col gap-4">
        <span
          className={`flex flex-wrap items-center gap-x-8 font-semibold text-18 ${isMember ? 'text-[#733305]' : ''}`}
        >
          <span className="truncate">{User.isLogin ? name : '登录/注册'}</span>
          {isMember && <AssetImage name="user_vip_label.png" width={68} height={20} className="shrink-0" />}
        </span>
        {isMember && <span className="text-12 text-sub">到期时间：{rewriteTime(vipEndTime, 'yyyy年MM月dd日')}</span>}
      </span>
    </button>
  );
});
