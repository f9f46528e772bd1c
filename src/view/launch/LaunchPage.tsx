import { observer } from 'mobx-react-lite';
import { LaunchController } from '../../controller/launch/LaunchController';
import { useController } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { Utils } from '../../utils/Utils';
import { askConsent, askConsentAgain } from './PrivacyDialogs';

const still = { motion: 'duration-0' };

const views = {
  askConsent,
  askConsentAgain,
  openSimpleMode: () => void pages.replaceWith('', { load: () => import('../home/SimpleModePage'), ...still }),
  openWebPage: (url: string) =>
    void pages.replaceWith('', { load: () => import('./LaunchWebPage'), ...still }, { args: url }),
  openShell: (args: unknown) =>
    void pages.replaceWith('/navigation', { load: () => import('../navigation/NavigationPage'), ...still }, { args }),
};

/** The first screen: the launch ad, or our own picture, above the band with the name. */
export default observer(function LaunchPage() {
  const controller = useController('LaunchController', () => new LaunchController(views));
  const ad = controller.pushOpened ? null : controller.launchAd;
  return (
    <div className="flex h-full flex-col bg-white">
      {ad?.imgUrl ? (
        <button type="button" className="min-h-0 flex-1" onClick={() => controller.doJump({ tapImage: true })}>
          <img src={ad.imgUrl} alt={ad.title ?? '广告'} className="size-full object-cover" />
        </button>
      ) : (
        <img src={Utils.getImgPath('launch_middle.png')} alt="" className="min-h-0 w-full flex-1 object-cover" />
      )}
      <img src={Utils.getImgPath('launch_bottom.png')} alt="Morvane" className="h-120 w-full object-cover" />
      {controller.countDown !== null && !controller.pushOpened && (
        <SkipButton seconds={controller.countDown} onSkip={() => controller.doJump()} />
      )}
    </div>
  );
});

const SkipButton = ({ seconds, onSkip }: { seconds: number; onSkip: () => void }) => (
  <button
    type="button"
    aria-label="跳过"
    onClick={onSkip}
    className="touch-40 absolute top-[calc(30px+env(safe-area-inset-top))] right-20 flex h-28 w-70 items-center justify-center gap-4 rounded-14 bg-black/60 text-12 text-white"
  >
    <span className="tabular-nums">{seconds}s</span>
    <span className="text-[#ddd]">|</span>
    <span>跳过</span>
  </button>
);
