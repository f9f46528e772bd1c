/*
 * Shows the form for a phone number and hands the number to a LoginController, which does the
 * asking, sending and moving on. The text being typed is local state of the page, while the tick
 * of the agreements lives in the controller, because the controller has to check it before it
 * sends anything. The same page serves login and binding: the type changes the hint under the
 * title and goes to the controller together with the social login from the page's params.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useController, usePage } from '../../core/PageStackView';
import { AgreementBox } from '../../kit/AgreementBox';
import { AgreementLink } from '../../kit/AgreementLink';
import { AssetImage } from '../../kit/AssetImage';
import { PageTitle } from '../../kit/PageTitle';
import { RoundedButton } from '../../kit/RoundedButton';
import { askAgreement } from './askAgreement';
import { askCaptcha } from './askCaptcha';
import { LoginController } from './LoginController';
import { LoginType } from './LoginType';

/**
 * The real dialogs behind the two questions of the controller. They are passed in, so the
 * controller can also run with other answers and without a view.
 */
const views = { askAgreement, askCaptcha };

/** Takes the number of a phone to log in with, or to bind to a social account. */
export default observer(function LoginPage({ args: type }: { args: LoginType }) {
  const page = usePage();
  const controller = useController(() => new LoginController(type, page.params.auth, views));
  const [phone, setPhone] = useState('');
  // Counts digits only, since the field drops everything else. It does not prove a mobile number:
  // 12800138000 turns the button on, and doSendSms then answers with an alert.
  const complete = phone.length === 11;

  return (
    <div className="h-full overflow-y-auto bg-white pt-[env(safe-area-inset-top)] pb-[env(safe-area-inset-bottom)]">
      <button
        type="button"
        aria-label="关闭"
        className="touch-40 ml-16 flex h-44 items-center"
        onClick={() => page.close()}
      >
        <AssetImage name="close.png" width={24} tint="black" />
      </button>
      <div className="px-20 pt-32">
        <PageTitle className="font-medium text-24">手机号登录</PageTitle>
        <p className="pt-8 text-14 text-faint">
          {type === LoginType.bind ? '绑定手机号' : '未注册的手机号登录成功后将自动注册'}
        </p>
        <PhoneField phone={phone} onChange={setPhone} />
        <AgreementRow controller={controller} />
        <RoundedButton
          className={`mt-28 h-48 w-full text-16 text-white ${complete ? 'bg-brand' : 'bg-[#c2c2c2]/50'}`}
          onTap={() => complete && void controller.doSendSms(phone)}
        >
          下一步
        </RoundedButton>
      </div>
    </div>
  );
});

/**
 * Keeps nothing but digits, so a pasted "138 0013 8000" arrives as 13800138000, with the eleven
 * characters that the button waits for.
 */
const PhoneField = ({ phone, onChange }: { phone: string; onChange: (phone: string) => void }) => (
  <div className="mt-32 flex h-52 items-center border-line border-b text-18">
    +86
    <span className="mx-12 h-16 w-1 bg-hollow" />
    <input
      className="h-full min-w-0 flex-1 outline-none placeholder:text-16 placeholder:text-faint"
      type="tel"
      inputMode="numeric"
      autoComplete="tel-national"
      aria-label="手机号"
      placeholder="请输入手机号"
      value={phone}
      onChange={event => onChange(event.target.value.replace(/[^0-9]/g, ''))}
    />
    {phone && (
      <button type="button" aria-label="清空" className="touch-40 ml-10" onClick={() => onChange('')}>
        <AssetImage name="grey_close.png" width={16} />
      </button>
    )}
  </div>
);

/**
 * Observes the controller itself, since the tick can also change from outside: accepting the
 * dialog of askAgreement sets it too. A tap flips the value, and a tick set here spares the user
 * that dialog later.
 */
const AgreementRow = observer(({ controller }: { controller: LoginController }) => (
  <p className="flex flex-wrap items-center pt-16 text-12 text-sub">
    <AgreementBox text="已同意" agreed={controller.agree} onTap={() => controller.agreeUserPrivacy()} />
    <AgreementLink text="《服务协议》" page="serviceAgreement" className="touch-40 text-[#2a66c4]" />
    和
    <AgreementLink text="《隐私政策》" page="privacyPolicy" className="touch-40 text-[#2a66c4]" />
  </p>
));
