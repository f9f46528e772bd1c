import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { log } from '../../core/log';
import { useController, usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import type { Route } from '../../core/Route';
import { imagePath } from '../../kit/imagePath';
import { LoadingSpinner } from '../../kit/LoadingSpinner';
import { display } from '../../platform/display';
import { loadScript } from '../../platform/loadScript';
import { LaunchController, type LaunchViews, type NextPage } from './LaunchController';

const loadShell = () => import('../shell');

const next: Record<NextPage, Route['load']> = {
  simpleMode: () => import('../../news/SimpleModePage'),
  webPage: () => import('./LaunchWebPage'),
  shell: loadShell,
};

/** Hardly any start has to ask. */
const loadDialogs = () => loadScript(() => import('./PrivacyDialogs'));

const views: LaunchViews = {
  askConsent: async () => (await loadDialogs()).askConsent(),
  askConsentAgain: async () => (await loadDialogs()).askConsentAgain(),
  startServices: async () => (await loadShell()).startServices(),
  load: page => next[page](),
  // What doesn't come, the shell asks for again.
  fetchFirstTab() {
    loadShell()
      .then(shell => shell.fetchFirstTab())
      .catch(error => log('first tab', error));
  },
  open(page, args) {
    const isShell = page === 'shell';
    // Until it is drawn, the shell can't ask whether the back key means to leave the app.
    const options = { motion: 'duration-0', dismissible: !isShell };
    void pages.replaceWith(isShell ? '/navigation' : '', { load: next[page], tracked: false, ...options }, { args });
  },
};

/** The first screen: our own picture, or the launch ad over it, above the band with the name. */
export default observer(function LaunchPage() {
  const page = usePage();
  const controller = useController(() => new LaunchController(views));
  const { launchAd, countDown, pushOpened, leaving } = controller;

  useEffect(() => display.hideBars(page.signal), [page]);

  useEffect(() => {
    // Who has gone on from here doesn't mean to leave the app.
    page.mayGoBack = () => !controller.leaving;
  }, [page, controller]);

  return (
    <div className="flex h-full flex-col bg-white">
      <div className="relative min-h-0 flex-1">
        <img src={imagePath('launch_middle.png')} alt="" className="size-full object-cover" />
        {launchAd?.imgUrl && !pushOpened && (
          <Ad src={launchAd.imgUrl} title={launchAd.title} onTap={() => controller.doJump({ tapImage: true })} />
        )}
      </div>
      <img src={imagePath('launch_bottom.png')} alt="Morvane" className="h-120 w-full object-cover" />
      {leaving ? (
        <Waiting />
      ) : (
        countDown !== null && <SkipButton seconds={countDown} onSkip={() => controller.doJump()} />
      )}
    </div>
  );
});

/** Stays out of sight until its picture is there. What comes next may not delay that. */
function Ad({ src, title, onTap }: { src: string; title: string | null; onTap: () => void }) {
  const [loaded, setLoaded] = useState(false);
  function show() {
    setLoaded(true);
    views.fetchFirstTab();
  }
  return (
    <button type="button" className={`absolute inset-0 ${loaded ? '' : 'invisible'}`} onClick={onTap}>
      <img src={src} alt={title ?? '广告'} className="size-full object-cover" onLoad={show} />
    </button>
  );
}

/** Shows only when the wait is long enough to be noticed. */
const Waiting = () => (
  <p
    role="status"
    className="absolute bottom-140 left-1/2 flex h-40 -translate-x-1/2 animate-late items-center gap-8 rounded-24 bg-black/60 px-16 text-14 text-white"
  >
    <LoadingSpinner size={20} />
    正在连接服务器
  </p>
);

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
