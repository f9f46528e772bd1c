import type { Route } from '../core/PageStack';
import { analytics } from '../platform/analytics';
import * as launch from './launch/LaunchPage';

const tracked = { middleware: { start: analytics.pageStart, end: analytics.pageEnd } };

/** The pages that open by name. */
export const routes: Readonly<Record<string, Route>> = {
  '/': { load: async () => launch, motion: 'duration-0' },
  '/share': { kind: 'sheet', load: () => import('../widgets/sheet/ShareSheet') },
  '/contact/wx': { kind: 'dialog', dismissible: false, load: () => import('../widgets/dialog/ContactDialog') },
  '/login': { load: () => import('./my/LoginPage'), ...tracked },
  '/login/verify': { load: () => import('./my/LoginVerifyPage'), ...tracked },
  '/my/inviter': { load: () => import('./my/InviterPage'), ...tracked },
  '/soccer/filter': { load: () => import('./match/filter/LeagueFilterPage'), ...tracked },
  '/basketball/filter': { load: () => import('./match/filter/LeagueFilterPage'), ...tracked },
  '/soccer/config': { load: () => import('./config/MatchConfigPage'), ...tracked },
  '/basketball/config': { load: () => import('./config/MatchConfigPage'), ...tracked },
  '/soccer/pushConfig': { load: () => import('./config/PushConfigPage'), ...tracked },
  '/basket/pushConfig': { load: () => import('./config/PushConfigPage'), ...tracked },
  '/soccer/oddsConfig': { load: () => import('./config/OddsConfigPage'), ...tracked },
  '/basketball/oddsConfig': { load: () => import('./config/OddsConfigPage'), ...tracked },
  '/soccer/oddsType': { load: () => import('./config/OddsTypePage'), ...tracked },
  '/basket/oddsType': { load: () => import('./config/OddsTypePage'), ...tracked },
  '/odds/company': { load: () => import('./config/OddsCompanyPage'), ...tracked },
  '/odds/show': { load: () => import('./config/OddsShowPage'), ...tracked },
  '/soccer/soundConfig': { load: () => import('./config/SoundConfigPage'), ...tracked },
  '/error': { load: () => import('./errorLog/ErrorLogPage') },
  '/webview': { load: () => import('./web/WebViewPage'), ...tracked },
};
