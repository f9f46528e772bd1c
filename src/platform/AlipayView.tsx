import { observer } from 'mobx-react-lite';
import type { AlipayScreen } from './AlipayScreen';
import { ScreenFrame } from './ScreenFrame';

export const AlipayView = observer(({ screen }: { screen: AlipayScreen }) => {
  const { phase, subject, amount } = screen;
  return (
    <ScreenFrame
      label="支付宝"
      phase={phase}
      className="flex flex-col items-center bg-white px-16 pt-[env(safe-area-inset-top)] pb-[calc(24px+env(safe-area-inset-bottom))] starting:translate-y-full data-[phase=leaving]:translate-y-full"
    >
      <header className="flex h-44 w-full shrink-0 items-center justify-center gap-6 text-16">
        <button
          type="button"
          aria-label="取消付款"
          className="absolute left-16 touch-40"
          onClick={() => screen.cancel()}
        >
          <img src="assets/image/close.png" alt="" className="size-21" />
        </button>
        <img src="assets/image/alipay.png" alt="" className="size-22" />
        支付宝
      </header>
      <p className="mt-[12vh] text-sub">{subject}</p>
      <p className="mt-8 font-din font-medium text-[40px]">
        <span className="text-24">￥</span>
        {amount}
      </p>
      <button
        type="button"
        aria-busy={phase === 'waiting'}
        className="mt-auto flex h-48 w-full shrink-0 items-center justify-center gap-8 rounded-8 bg-[#1677ff] text-17 text-white"
        onClick={() => screen.pay()}
      >
        {phase === 'waiting' && (
          <i className="size-16 animate-spin rounded-full border-2 border-white/40 border-t-white" />
        )}
        确认付款
      </button>
    </ScreenFrame>
  );
});
