import { observer } from 'mobx-react-lite';
import { ScreenFrame } from './ScreenFrame';
import type { SocialScreen } from './SocialScreen';

const looks = {
  wechat: { name: '微信', colour: '#07c160' },
  weibo: { name: '微博', colour: '#e6162d' },
  qq: { name: 'QQ', colour: '#12a5e8' },
};

const button = 'h-44 w-full shrink-0 rounded-8 text-16';

export const SocialView = observer(({ screen }: { screen: SocialScreen }) => {
  const { name, colour } = looks[screen.app];
  return (
    <ScreenFrame
      label={name}
      phase={screen.phase}
      className="flex flex-col items-center bg-white px-24 pt-[env(safe-area-inset-top)] pb-[calc(24px+env(safe-area-inset-bottom))] starting:translate-x-full data-[phase=leaving]:translate-x-full"
    >
      <h1 className="flex h-44 shrink-0 items-center text-16">{name}</h1>
      <img src="assets/image/logo.png" alt="" className="mt-[12vh] size-60" />
      <p className="mt-12 font-medium text-18">Morvane</p>
      <p className="mt-24 text-sub">申请获取你的{name}昵称和头像</p>
      <button
        type="button"
        className={`mt-auto text-white ${button}`}
        style={{ background: colour }}
        onClick={() => screen.close(true)}
      >
        允许
      </button>
      <button type="button" className={`mt-12 bg-[#f2f2f2] text-sub ${button}`} onClick={() => screen.close(false)}>
        拒绝
      </button>
    </ScreenFrame>
  );
});
