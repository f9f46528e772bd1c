/*
 * Draws the login bar with two buttons side by side: one hands the tap to the caller's onClose,
 * the other starts the one-tap login in its dialog form. It keeps no state, so it stays on screen
 * until whoever renders it leaves it out.
 */
import { container } from '../../core/Container';
import { AssetImage } from '../../kit/AssetImage';

/** Invites a user who is not logged in. */
export function LoginFloat({ onClose }: { onClose: () => void }) {
  const login = () => container.find('OneTapLoginService').login({ dialog: true });
  return (
    <div className="absolute inset-x-8 bottom-16 flex h-48 items-center rounded-24 bg-black/70 pr-8 pl-16 text-white">
      <button type="button" data-closer aria-label="关闭" className="touch-40 p-4" onClick={onClose}>
        <AssetImage name="close1.png" width={16} />
      </button>
      <button type="button" className="flex h-full flex-1 items-center gap-4" onClick={login}>
        <AssetImage name="gift_icon.png" width={40} />
        <span className="flex-1 text-left text-14 font-medium">立即登录，解锁全部功能</span>
        <span className="flex h-32 w-80 items-center justify-center rounded-16 bg-brand text-14">去登录</span>
      </button>
    </div>
  );
}
