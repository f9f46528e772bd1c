import type { Page } from '../core/Page';
import { pages } from '../core/pages';
import type { RouteName } from '../core/Route';
import { sportOf } from './Sport';

type Id = number | null | undefined;
type Params = Readonly<Record<string, string>>;

/** Opens a match; `tabName` in the parameters chooses its tab, and `expertId` whose live video plays. */
export const openMatch = (sportsId: Id, id: Id, params?: Params) => open(sportOf(sportsId).matchRoute, id, params);

export const openTeam = (sportsId: Id, id: Id) => open(sportOf(sportsId).teamRoute, id);

export const openLeague = (sportsId: Id, id: Id) =>
  open('/league/detail', id, { type: String(sportOf(sportsId).index) });

/** Opens a page also over another of its kind, but not over itself. A row may come without an id, or with 0. */
function open(route: RouteName, id: Id, params: Params = {}) {
  const again = (top: Page | undefined) =>
    top?.args !== id || Object.entries(params).some(([name, value]) => top?.params[name] !== value);
  if (id) void pages.push(route, { args: id, params, again });
}
