import type { Route } from '../core/PageStack';
import { analytics } from '../platform/analytics';
import * as launch from './launch/LaunchPage';

const tracked = { middleware: { start: analytics.pageStart, end: analytics.pageEnd } };

/** The pages that open by name. */
export const routes: Readonly<Record<string, Route>> = {
  '/': { load: async () => launch, motion: 'duration-0' },
  '/share': { kind: 'sheet', load: () => import('./share/ShareSheet') },
  '/contact/wx': { kind: 'dialog', dismissible: false, load: () => import('../kit/dialog/ContactDialog') },
  '/login': { load: () => import('../account/login/LoginPage'), ...tracked },
  '/login/verify': { load: () => import('../account/login/LoginVerifyPage'), ...tracked },
  '/my/inviter': { load: () => import('../account/login/InviterPage'), ...tracked },
  '/soccer/filter': { load: () => import('../match/filter/LeagueFilterPage'), ...tracked },
  '/basketball/filter': { load: () => import('../match/filter/LeagueFilterPage'), ...tracked },
  '/soccer/config': { load: () => import('../match/settings/MatchConfigPage'), ...tracked },
  '/basketball/config': { load: () => import('../match/settings/MatchConfigPage'), ...tracked },
  '/soccer/pushConfig': { load: () => import('../match/settings/PushConfigPage'), ...tracked },
  '/basket/pushConfig': { load: () => import('../match/settings/PushConfigPage'), ...tracked },
  '/soccer/oddsConfig': { load: () => import('../match/settings/OddsConfigPage'), ...tracked },
  '/basketball/oddsConfig': { load: () => import('../match/settings/OddsConfigPage'), ...tracked },
  '/soccer/oddsType': { load: () => import('../match/settings/OddsTypePage'), ...tracked },
  '/basket/oddsType': { load: () => import('../match/settings/OddsTypePage'), ...tracked },
  '/odds/company': { load: () => import('../match/settings/OddsCompanyPage'), ...tracked },
  '/odds/show': { load: () => import('../match/settings/OddsShowPage'), ...tracked },
  '/soccer/soundConfig': { load: () => import('../match/settings/SoundConfigPage'), ...tracked },
  '/error': { load: () => import('./errorLog/ErrorLogPage') },
  '/webview': { load: () => import('./web/WebViewPage'), ...tracked },
};
