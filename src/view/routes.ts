import type { Route } from '../core/PageStack';
import { analytics } from '../platform/analytics';

const tracked = { middleware: { start: analytics.pageStart, end: analytics.pageEnd } };

/** The pages that open by name. */
export const routes: Readonly<Record<string, Route>> = {
  '/': { load: () => import('./launch/LaunchPage') },
  '/share': { kind: 'sheet', load: () => import('../widgets/sheet/ShareSheet') },
  '/contact/wx': { kind: 'dialog', dismissible: false, load: () => import('../widgets/dialog/ContactDialog') },
  '/login': { load: () => import('./my/LoginPage'), ...tracked },
  '/login/verify': { load: () => import('./my/LoginVerifyPage'), ...tracked },
  '/my/inviter': { load: () => import('./my/InviterPage'), ...tracked },
  '/webview': { load: () => import('./web/WebViewPage'), ...tracked },
};
