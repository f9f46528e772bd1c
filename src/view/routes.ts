import type { Route } from '../core/PageStack';
import { analytics } from '../platform/analytics';

const tracked = { middleware: { start: analytics.pageStart, end: analytics.pageEnd } };

/** The pages that open by name. */
export const routes: Readonly<Record<string, Route>> = {
  '/': { load: () => import('./launch/LaunchPage') },
  '/webview': { load: () => import('./web/WebViewPage'), ...tracked },
};
