import { AgreementLink } from '../../kit/AgreementLink';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';

/** Asks a user who hasn't ticked the agreements to accept them. */
export const askAgreement = () =>
  ConfirmDialog.alertBUTTON('服务协议及隐私保护', '同意并登录', {
    cancelText: '不同意',
    direction: 'vertical',
    contentWidget: (
      <p>
        已阅读并同意
        <AgreementLink text="《服务协议》" page="serviceAgreement" />和
        <AgreementLink text="《隐私政策》" page="privacyPolicy" />
        ，平台将严格保护你的个人信息安全
      </p>
    ),
  });
