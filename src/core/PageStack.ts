import { action, computed, observableRef, reaction } from 'mobx';
import { createElement, type ReactNode } from 'react';
import { fetchedView, fetchView } from './fetchView';
import { loads } from './Load';
import { log } from './log';
import { onAbort } from './onAbort';
import { Page, type PageOptions } from './Page';
import type { Route, RouteName, Routes, View } from './Route';
import { readerOf } from './record';

interface PushOptions extends PageOptions {
  /** Whether the page opens even when its route is on top already. That may depend on what is there when its turn has come. */
  again?: boolean | ((top: Page | undefined) => boolean);
}

/** Arguments are left out only where a page can do without. An id that the server may not have sent is no type error. */
type Opening<Args> = null extends Args
  ? [options?: PushOptions & { args?: Args | undefined }]
  : [options: PushOptions & { args: Args | null | undefined }];

interface PopupOptions extends PageOptions {
  signal?: AbortSignal | undefined;
}

/** The pages and popups of the app. */
export class PageStack {
  /** From bottom to top; closed ones stay until their motion has ended. */
  @observableRef accessor pages: readonly Page[] = [];

  /** Told when a page can't be loaded or drawn. */
  onFailure = (_error: unknown) => {};

  /** Told the name of a page that this version of the app doesn't have. */
  onMissing = (_name: string) => {};

  /** Told when a page that is tracked starts and ends. */
  tracker = { start: (_name: string) => {}, end: (_name: string) => {} };

  /** Takes the back key instead of the page on top: for what lies over all pages. */
  takeBack: (() => void) | null = null;

  /** The name of the route before the current one. */
  previous = '';

  /** The pages that open by name. */
  routes: Readonly<Record<string, Route>> = {};

  /** Set at the start, which needs none of them: fetches `routes` before the first one opens. */
  fetchRoutes: (() => Promise<unknown>) | null = null;

  constructor() {
    this.onRoute((_, previous) => (this.previous = previous));
  }

  @computed get openPages() {
    return this.pages.filter(page => !page.closed);
  }

  @computed get top() {
    return this.openPages.at(-1);
  }

  /** The page on top, whatever popups stand over it. */
  @computed get topPage() {
    return this.openPages.findLast(page => page.kind === 'page');
  }

  /** The name of the page on top, whatever popups stand over it. */
  get current() {
    return this.topPage?.name ?? '';
  }

  /** Tells the names of the current and the previous route after every change of the page on top. */
  onRoute(callback: (current: string, previous: string) => void) {
    return reaction(
      () => this.topPage,
      (page, previous) => callback(page?.name ?? '', previous?.name ?? ''),
    );
  }

  /**
   * Opens a page with what it takes, and waits for its result. Where that is missing, such as the id of a row, nothing
   * happens. The page that is on top already does not open again.
   */
  async push<N extends RouteName>(name: N, ...[options]: Opening<Routes[N]>) {
    if (this.fetchRoutes && !(await this.knowRoutes())) return undefined;
    return this.lacksArgs(name, options) ? undefined : this.open(name, options);
  }

  /** The same for a name that comes from outside. What names no page, or not what it takes, is told to the user. */
  async open(name: string, { again = false, ...options }: PushOptions = {}) {
    if (this.fetchRoutes && !(await this.knowRoutes())) return undefined;
    const mayRepeat = typeof again === 'function' ? again(this.top) : again;
    if ((name === this.current || name === this.top?.name) && !mayRepeat) return undefined;
    const route = Object.hasOwn(this.routes, name) && this.routes[name];
    if (route) return this.show(name, route, options);
    log('no route', name);
    this.onMissing(name);
    return undefined;
  }

  /** Whether the pages that open by name are there in the end. */
  private async knowRoutes() {
    try {
      await this.fetchRoutes?.();
      this.fetchRoutes = null;
      return true;
    } catch (error) {
      this.onFailure(error);
      return false;
    }
  }

  /** Whether a page can't do without what is missing. */
  private lacksArgs(name: string, options: PageOptions = {}) {
    const type = this.routes[name]?.args;
    try {
      if (type && options.args == null) readerOf(type)(null, name);
      return false;
    } catch {
      return true;
    }
  }

  /** Opens a page that no link can name and waits for its result. */
  async show<Result>(name: string, route: Route, options: PageOptions = {}) {
    const params = { ...route.params, ...options.params };
    let args: unknown;
    try {
      args = route.args ? readerOf(route.args)(options.args, `arguments of ${name}`) : options.args;
    } catch (error) {
      log('bad arguments', error);
      this.onFailure(error);
      return undefined;
    }
    const page = this.add(
      new Page<unknown, Result>(route.kind ?? 'page', name, { ...route, ...options, args, params }),
    );
    if (route.tracked !== false && name) {
      this.tracker.start(name);
      onAbort(page.signal, () => this.tracker.end(name));
    }
    try {
      const View = fetchedView(route.load) ?? (await fetchView(route.load));
      page.show(createElement(View as View<{ args: unknown }>, { args }));
    } catch (error) {
      this.fail(page, error);
    }
    return page.result;
  }

  /** Fetches the view of a route that is likely to open: then the tap need not wait for it. */
  async fetch(name: RouteName) {
    await this.fetchRoutes?.();
    const route = this.routes[name];
    if (!route) return;
    await fetchView(route.load);
    for (const { load } of (await route.parts?.()) ?? []) await fetchView(load);
  }

  /** Closes a page that can't be shown. */
  fail(page: Page, error: unknown) {
    page.close();
    this.onFailure(error);
  }

  /** Opens a route in the place of the page on top, as `push` does: that stays where nothing opens. */
  async replace<N extends RouteName>(name: N, ...[options]: Opening<Routes[N]>) {
    if (this.lacksArgs(name, options)) return undefined;
    return this.inPlaceOfTop(() => this.open(name, { ...options, again: true }));
  }

  /** The same with a page that no link can name. */
  replaceWith<Result>(name: string, route: Route, options?: PageOptions) {
    return this.inPlaceOfTop(() => this.show<Result>(name, route, options));
  }

  private inPlaceOfTop<T>(open: () => T) {
    const replaced = this.top;
    const opened = open();
    replaced?.close(undefined, 'replaced');
    return opened;
  }

  /** Shows a popup and waits for the result that it closes itself with. It gives none when the signal closes it. */
  popup<Result>(
    kind: 'dialog' | 'sheet',
    view: (popup: Page<unknown, Result>) => ReactNode,
    { signal, ...options }: PopupOptions = {},
  ) {
    const popup = this.add(new Page<unknown, Result>(kind, '', options));
    popup.show(view(popup));
    if (signal) void popup.result.then(onAbort(signal, () => popup.close()));
    return popup.result;
  }

  pop(result?: unknown) {
    this.top?.close(result);
  }

  /** Closes what stands over the topmost page of a name. */
  popUntil(name: string) {
    const above = this.openPages.findLastIndex(page => page.name === name) + 1;
    this.closeAll(this.openPages.slice(above));
  }

  /** The pages that somebody else has opened: they may show what is theirs. The first page belongs to everybody. */
  get ofOthers() {
    return this.openPages.slice(1).filter(({ opener }) => opener !== null && opener !== loads.user());
  }

  /** Closes these pages; only the one on top is seen to leave. */
  @action closeAll(closing: readonly Page[]) {
    const { top } = this;
    for (const page of closing) page.close();
    this.pages = this.pages.filter(page => page === top || !closing.includes(page));
  }

  /** Answers the back key. */
  back() {
    if (this.takeBack) this.takeBack();
    else if (this.top?.mayGoBack()) this.pop();
  }

  /** Whether a page above hides this one. */
  isCovered(page: Page) {
    return this.pages.slice(this.pages.indexOf(page) + 1).some(({ opaque, phase }) => opaque && phase === 'open');
  }

  /**
   * Whether a page can't be reached. Until the one above is open, a shield between the two takes the touches: to tell every
   * element that it is out of reach takes longer than to draw the new page.
   */
  isBehind(page: Page) {
    return page !== this.top && this.top?.phase === 'open';
  }

  /** Ends the motion: what entered is open, and what closed is gone. */
  @action settle() {
    this.pages = this.openPages;
    for (const page of this.pages) page.phase = 'open';
  }

  @action private add<P extends Page>(page: P) {
    // What a guest opens on the page of somebody whose login has ended may still tell of them.
    page.opener = loads.user() ?? (this.openPages.length > 1 ? this.top!.opener : null);
    this.pages = [...this.pages, page];
    return page;
  }
}
