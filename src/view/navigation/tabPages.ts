import { type ComponentType, createElement, lazy, Suspense } from 'react';

/** Loads a tab's page when it is first shown. */
function page(load: () => Promise<{ default: ComponentType }>): ComponentType {
  const View = lazy(load);
  return () => createElement(Suspense, null, createElement(View));
}

/** The pages of the bottom tabs by their routes. */
export const tabPages: Readonly<Record<string, ComponentType | undefined>> = {
  '/match': page(() => import('../match/MatchTabView')),
};
