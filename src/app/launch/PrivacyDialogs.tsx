import { AgreementLink } from '../../kit/AgreementLink';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';

const terms = <AgreementLink text="《用户协议》" page="serviceAgreement" />;
const privacy = <AgreementLink text="《隐私政策》" page="privacyPolicy" />;
const sharing = <AgreementLink text="《第三方SDK共享个人信息清单》" page="share" />;

const summary = [
  '感谢您使用MorvaneAPP！',
  '1.我们尊重并保护您的个人信息，并在《用户协议》与《隐私政策》详细说明了相关事项;',
  '2.在您使用Morvane时，我们会遵循隐私政策收集、使用信息,并且不会采用强制捆绑的方式收集信息;',
  '3.为保证服务所必需,我们会收集设备信息与日志信息用于资讯推送;',
  '4.摄像头、相册权限只有经过明示授权才会在为实现功能或服务时使用,您有权拒绝或取消授权。',
  '如您阅读并同意以上内容请点击“同意并并继续",开始使用Morvane。',
];

/** Asks for consent to the privacy terms. */
export const askConsent = () =>
  ConfirmDialog.alertBUTTON('用户隐私政策概要', '同意并继续', {
    cancelText: '不同意',
    contentWidget: (
      <div className="fade-below h-250 overflow-y-auto">
        {summary.map(line => (
          <p key={line}>{line}</p>
        ))}
        您可以查看阅读完整版{terms}，{privacy}和{sharing}
      </div>
    ),
  });

/** Asks once more, with the simple mode as the way out. */
export const askConsentAgain = () =>
  ConfirmDialog.alertBUTTON('温馨提示', '同意', {
    cancelText: '进入简洁模式',
    contentWidget: (
      <p>
        您需同意个人信息保护指引后我们才能继续为你提供完整服务。如不同意，您可进入简洁模式，查看部分功能。Morvane会严格遵守
        {terms},{privacy}和{sharing}来收集和使用信息，并保障您的个人信息安全。
      </p>
    ),
  });
