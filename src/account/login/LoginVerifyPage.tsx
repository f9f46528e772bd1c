/*
 * Takes the SMS code and passes it to the controller of the page of the phone, which arrives as
 * the argument of this page. Both pages thus share one number, one countdown and one login under
 * way. Without such a controller nothing is drawn and the login page takes this one's place.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { pages } from '../../core/pages';
import { PageFrame } from '../../kit/PageFrame';
import { PageTitle } from '../../kit/PageTitle';
import { RoundedButton } from '../../kit/RoundedButton';
import { Scroller } from '../../kit/Scroller';
import { CodeField } from './CodeField';
import { LoginController } from './LoginController';
import { LoginType } from './LoginType';

/** Takes the SMS code that the page of the phone has had sent. */
export default function LoginVerifyPage({ args }: { args: unknown }) {
  const controller = args instanceof LoginController ? args : null;

  // A link can open this page without the other one.
  useEffect(() => {
    // Replaces instead of pushing, so that going back does not lead to this empty page again. It
    // runs in an effect, as rendering must not change the page stack.
    if (!controller) void pages.replace('/login', { args: LoginType.login });
  }, [controller]);

  if (!controller) return null;
  return (
    <PageFrame className="bg-white">
      <Scroller className="px-20 pt-20">
        <PageTitle className="pt-40 font-medium text-24">输入验证码</PageTitle>
        <p className="pt-8 pb-32 text-14 text-sub">
          验证码已发送：<span className="font-medium">{controller.phone}</span>
        </p>
        <CodeField onComplete={controller.doLogin} />
        <ResendButton controller={controller} />
      </Scroller>
    </PageFrame>
  );
}

/**
 * An observer of its own, so the countdown redraws the button and not the page around it. At 0
 * seconds the text loses its number and a tap sends again.
 */
const ResendButton = observer(({ controller }: { controller: LoginController }) => {
  const { seconds } = controller.countDown;
  return (
    <RoundedButton
      className={`mx-auto mt-32 h-44 text-14 ${seconds ? 'text-faint' : ''}`}
      onTap={() => seconds || void controller.resendSms()}
    >
      {seconds ? `重发验证码（${seconds}秒）` : '重发验证码'}
    </RoundedButton>
  );
});
