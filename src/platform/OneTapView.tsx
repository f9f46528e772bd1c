import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import type { OneTapScreen } from './OneTapScreen';
import { ScreenFrame } from './ScreenFrame';

/** The terms of the carrier, which stand before those of the app. */
const carrier = { name: '《本机号码认证服务条款》', url: '/html/carrier.html' };

const looks = {
  page: {
    frame: 'bg-white starting:translate-x-full data-[phase=leaving]:translate-x-full',
    content: 'h-full',
    logo: 'mt-[12vh] mb-[8vh] size-60',
    button: 'w-335',
  },
  dialog: {
    frame: 'flex items-end bg-black/50 starting:opacity-0 data-[phase=leaving]:opacity-0',
    content: 'h-399 rounded-t-12 bg-white transition duration-300 starting:translate-y-full',
    logo: 'my-auto size-80',
    button: 'w-315',
  },
};

export const OneTapView = observer(({ screen }: { screen: OneTapScreen }) => {
  const { page, phase, reading } = screen;
  const look = looks[page.dialog ? 'dialog' : 'page'];
  return (
    <ScreenFrame label={page.loginText} phase={phase} className={look.frame} onTapBeside={() => screen.back()}>
      <div
        className={`flex w-full flex-col items-center px-12 pt-[env(safe-area-inset-top)] pb-[calc(12px+env(safe-area-inset-bottom))] ${look.content}`}
      >
        <CloseButton screen={screen} />
        <img src="assets/image/logo.png" alt="" className={look.logo} />
        <p className="font-din font-medium text-20">{screen.number.replace(/^(...).*(....)$/, '$1****$2')}</p>
        <button
          type="button"
          aria-busy={phase === 'waiting'}
          className={`mt-20 flex h-48 max-w-full shrink-0 items-center justify-center gap-8 rounded-full bg-brand text-16 text-white ${look.button}`}
          onClick={() => screen.login()}
        >
          {phase === 'waiting' && (
            <i className="size-16 animate-spin rounded-full border-2 border-white/40 border-t-white" />
          )}
          {page.loginText}
        </button>
        <button type="button" className="mt-8 h-40 shrink-0 px-16 text-15" onClick={() => screen.switch()}>
          {page.switchText}
        </button>
        <Agreements screen={screen} />
      </div>
      {reading && (
        <div className="absolute inset-0 flex flex-col bg-white pt-[env(safe-area-inset-top)]">
          <CloseButton screen={screen} />
          <iframe title="协议" src={reading} sandbox="" className="w-full flex-1" />
        </div>
      )}
    </ScreenFrame>
  );
});

const CloseButton = ({ screen }: { screen: OneTapScreen }) => (
  <button type="button" aria-label="关闭" className="h-44 shrink-0 self-start px-4" onClick={() => screen.back()}>
    <img src="assets/image/close.png" alt="" className="size-21" />
  </button>
);

const Agreements = observer(({ screen }: { screen: OneTapScreen }) => (
  <div className="mt-auto text-balance text-center text-12 text-sub">
    {screen.reminded && !screen.agreed && (
      <p role="alert" className="text-brand">
        请先阅读并同意以下协议
      </p>
    )}
    <button
      type="button"
      role="checkbox"
      aria-checked={screen.agreed}
      className="inline-flex items-baseline gap-4 leading-40"
      onClick={() => screen.toggleAgreed()}
    >
      <img src={`assets/image/${screen.agreed ? 'check.png' : 'uncheck.png'}`} alt="" className="size-20 self-center" />
      已阅读并同意
    </button>
    {[carrier, ...screen.page.agreements].map(({ name, url }, i) => (
      <Fragment key={name}>
        {['', '以及', '和'][i]}
        <button type="button" className="touch-40 text-[#2a66c4]" onClick={() => screen.read(url)}>
          {name}
        </button>
      </Fragment>
    ))}
  </div>
));
