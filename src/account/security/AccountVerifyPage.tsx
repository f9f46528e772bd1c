import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useController } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { RoundedButton } from '../../kit/RoundedButton';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { WaitingCard } from '../../kit/settings/WaitingCard';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { LoginFirst } from '../LoginFirst';
import { User } from '../User';
import { FieldRow } from './FieldRow';
import { VerifyController } from './VerifyController';

/** Verifies the real name of the user, or tells it. */
export default observer(function AccountVerifyPage() {
  const controller = useController(() => new VerifyController());
  // It may have been verified on another device.
  useEffect(() => void User.profile.renew(), []);
  return (
    <SettingsFrame title="实名认证" clear>
      <LoginFirst>
        <LoadingWidget load={User.profile} data={User.userInfo} emptyView={null} loadingView={<WaitingCard rows={2} />}>
          {() => (controller.verified ? <Verified {...controller.verified} /> : <Form controller={controller} />)}
        </LoadingWidget>
      </LoginFirst>
    </SettingsFrame>
  );
});

const Verified = ({ name, card }: { name: string; card: string }) => (
  <>
    <Card className="flex h-194 flex-col items-center justify-center gap-20 font-semibold text-16">
      <span className="grid size-52 place-items-center rounded-full bg-brand">
        <AssetImage name="verified.png" width={36} />
      </span>
      已完成实名认证
    </Card>
    <SettingsCard>
      <FieldRow label="姓名">{name}</FieldRow>
      <FieldRow label="身份证号">{card}</FieldRow>
    </SettingsCard>
  </>
);

const Form = observer(({ controller }: { controller: VerifyController }) => {
  const { name, card, smsCode, valid, countDown } = controller;
  const phone = User.userInfo?.phone ?? '';
  return (
    <>
      <SettingsCard>
        <FieldRow label="姓名" hint="请输入姓名" text={name} onText={text => controller.enter('name', text)} />
        <FieldRow label="身份证号" hint="请输入身份证" text={card} onText={text => controller.enter('card', text)} />
      </SettingsCard>
      <SettingsCard>
        <FieldRow label="手机号">
          {`${phone.slice(0, 3)}*****${phone.slice(-4)}`}
          <RoundedButton
            className="ml-auto h-24 w-81 rounded-2 border border-brand bg-[#ffeeee] text-13"
            onTap={() => void controller.sendSms()}
          >
            {countDown.seconds ? `${countDown.seconds}秒后` : '获取验证码'}
          </RoundedButton>
        </FieldRow>
        <FieldRow
          label="验证码"
          hint="请输入验证码"
          isDigits
          text={smsCode}
          onText={text => controller.enter('smsCode', text)}
        />
      </SettingsCard>
      <RoundedButton
        className={`mt-40 h-44 w-full rounded-8 font-medium text-16 text-white ${valid ? 'bg-brand' : 'bg-brand/50'}`}
        onTap={() => void controller.submit()}
      >
        确认提交
      </RoundedButton>
    </>
  );
});
