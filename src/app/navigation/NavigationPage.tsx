import { observer } from 'mobx-react-lite';
import { Activity, type CSSProperties, useEffect, useState } from 'react';
import { container } from '../../core/Container';
import { fetchView } from '../../core/fetchView';
import { afterFirstContent } from '../../core/firstContent';
import { titleId, usePage } from '../../core/PageStackView';
import { LoadedView } from '../../kit/LoadedView';
import { FailedView } from '../../kit/state/FailedView';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { fetchAhead } from '../../platform/loadScript';
import { floatAd } from '../float/floatAd';
import { LoginFloat } from './LoginFloat';
import { NavigationBar } from './NavigationBar';
import { NavigationController } from './NavigationController';
import type { NavTab } from './NavTab';
import { tabPages } from './tabPages';

/** The shell: one page for each bottom tab, kept once it has been shown, over the bar. */
export default observer(function NavigationPage() {
  const page = usePage();
  const [shell] = useState(() =>
    container.put('NavigationController', () => new NavigationController(page.args), page),
  );

  useEffect(() => {
    page.mayGoBack = () => shell.mayExit();
    const leagues = container.find('LeagueCacheService');
    if (!leagues.zqLeagues) void leagues.getZqOneLevelLeague();
    if (!leagues.lqLeagues) void leagues.getLqOneLevelLeague();
    // Who opens the app on the news may want the scores next.
    void afterFirstContent(() => fetchAhead(() => fetchView(tabPages['/match']!)));
  }, [page, shell]);

  return (
    <div className="flex h-full flex-col bg-white">
      <div className="relative min-h-0 flex-1" style={shell.loginFloatVisible ? covered() : undefined}>
        {shell.tabs.map((tab, i) => (
          <TabPage key={tab.route} tab={tab} shown={i === shell.currentIndex} />
        ))}
        {shell.loginFloatVisible && <LoginFloat onClose={() => shell.closeLoginFloat()} />}
      </div>
      <NavigationBar shell={shell} />
    </div>
  );
});

/**
 * How much the login bar takes of a tab, at whose end each list leaves so much free; and, as it lifts what floats over
 * a list to the ad, how much that takes beside it.
 */
const covered = () => ({ '--end-room': '72px', '--beside': floatAd.current ? '68px' : '0px' }) as CSSProperties;

/** Tabs that are not on show keep their place but neither draw nor run effects. */
function TabPage({ tab: { route, name }, shown }: { tab: NavTab; shown: boolean }) {
  const page = usePage();
  const [seen, setSeen] = useState(shown);
  if (shown && !seen) setSeen(true);
  return (
    <Activity mode={shown ? 'visible' : 'hidden'}>
      <div className="absolute inset-0">
        <h1 id={shown ? titleId(page) : undefined} className="sr-only">
          {name}
        </h1>
        {seen && (
          <LoadedView load={tabPages[route]!} waiting={<Waiting />} failed={retry => <Failed onRetry={retry} />} />
        )}
      </div>
    </Activity>
  );
}

const Waiting = () => (
  <div className="grid h-full">
    <LateSpinner fill />
  </div>
);

const Failed = ({ onRetry }: { onRetry: () => void }) => (
  <FailedView text="页面加载失败，请检查网络" onRetry={onRetry} />
);
