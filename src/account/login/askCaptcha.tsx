/*
 * Opens a dialog with a picture to read and closes it with true once the code has been accepted.
 * The Captcha object holds the picture, the typed text and the error, and the view draws from it
 * and passes on what the user does. A wrong code leaves the dialog open for another try.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { FlatButton } from '../../kit/dialog/DialogCard';
import { Captcha } from './Captcha';

/** Lets the user read a code in a picture. Answers true once the server has accepted it. */
export const askCaptcha = () => pages.popup<boolean>('dialog', () => <CaptchaView />);

const CaptchaView = observer(() => {
  // The boolean is the answer that the dialog closes with. Cancelling closes it without a value,
  // so askCaptcha yields undefined, which doSendSms treats as a no and sends nothing.
  const page = usePage<unknown, boolean>();
  // Made in the initialiser of the state, so that one Captcha serves the dialog through all its
  // renders. A new one at each render would lose the typed text. The signal of the page ties its
  // work to the dialog.
  const [captcha] = useState(() => new Captcha(page.signal));

  // The key on the image makes React put in a new element when the key changes, rather than keep
  // the old one with another source.
  return (
    <div role="dialog" aria-modal aria-label="安全验证" className="w-300 overflow-hidden rounded-12 bg-white">
      <h2 className="pt-20 text-center font-medium text-16">安全验证</h2>
      <div className="flex gap-10 px-16 pt-20">
        <input
          className="h-43 min-w-0 flex-1 rounded-4 border border-hollow px-10 text-14 outline-none placeholder:text-faint"
          autoComplete="off"
          autoCapitalize="off"
          spellCheck={false}
          aria-label="验证码"
          placeholder="请输入图中验证码"
          value={captcha.code}
          onChange={event => captcha.enter(event.target.value)}
        />
        <button type="button" aria-label="换一张图片" className="h-43 w-89" onClick={() => captcha.refreshCode()}>
          <img key={captcha.key} src={captcha.picture} alt="" className="size-full" draggable={false} />
        </button>
      </div>
      <div className="flex h-40 items-center justify-between px-16 text-12">
        <span role="alert" className="text-brand">
          {captcha.showError && '验证码错误'}
        </span>
        <button type="button" className="touch-40 text-faint" onClick={() => captcha.refreshCode()}>
          换一张
        </button>
      </div>
      <div className="flex h-44 divide-x-[0.5px] divide-line border-line border-t-[0.5px]">
        <FlatButton className="text-sub" text="取消" onTap={() => page.close()} />
        <FlatButton
          className="text-brand"
          text="确定"
          onTap={async () => (await captcha.checkCode()) && page.close(true)}
        />
      </div>
    </div>
  );
});
