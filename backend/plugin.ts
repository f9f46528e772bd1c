import type { Plugin, PreviewServer, ViteDevServer } from 'vite';
import { captchasOf } from './account/Captchas.ts';
import { smsCodesOf } from './account/SmsCodes.ts';
import { Backend } from './Backend.ts';
import { Clock } from './Clock.ts';
import { leagueOfKind } from './data/leagueOfKind.ts';
import { findExpert } from './experts/findExpert.ts';
import { type Commands, handle } from './handle.ts';
import { matchOfKind } from './match/matchOfKind.ts';
import { type Notification, Notifications } from './Notifications.ts';
import { newsOfKind } from './news/newsOfKind.ts';
import { openSocket } from './openSocket.ts';
import { cashierOf, type Outcome } from './payments/Cashier.ts';
import { findIssue, findPlan } from './plans/findPlan.ts';
import { onOffer } from './resources/offers.ts';
import type { Trouble } from './Troubles.ts';
import { Random } from './world/Random.ts';

interface Options {
  seed?: number;
  /** About how many rows the football list of all matches has. */
  matches?: number;
  /** The port of the live events, 0 for a free one. */
  socketPort?: number;
}

/**
 * Puts the back end into the dev server and the preview server. With MORVANE_TEST=1 it also takes commands from tests:
 * a POST to "/test/" and the command's name, with its wishes as JSON.
 */
export function backend({ socketPort = Number(process.env.WS_PORT ?? 8001), ...options }: Options = {}): Plugin {
  function serve({ middlewares, httpServer, config }: ViteDevServer | PreviewServer) {
    // Then the app has a real server.
    if (config.env.VITE_API_URL) return;

    const clock = new Clock();
    const log = (text: string) => config.logger.warn(`back end: ${text}`, { timestamp: true });
    // As on a phone, replies mostly take a moment, and now and then a second; nor do they keep their order.
    let way = new Random('way');
    const delay = () => 30 + way.next() ** 6 * 1000;
    const backend = new Backend({ ...options, now: clock.now, log, delay });

    let socket: ReturnType<typeof openSocket> | undefined;
    // Not earlier: a server that restarts still holds the port while its successor is made.
    httpServer?.once('listening', () => (socket = openSocket(backend, socketPort, log)));
    httpServer?.once('close', () => socket?.close());

    const notifications = new Notifications();
    const commands: Commands = {
      /** Forgets what the last journey has left: its trouble, how its payments end, and how long its replies took. */
      begin() {
        backend.trouble.clear();
        cashierOf(backend.world).next = undefined;
        way = new Random('way');
      },
      /** Logs a phone in, and gives the login record that the app keeps. */
      logIn: ({ phone }: { phone: string }) => backend.world.accounts.logIn(phone),
      /** Sends a notification to the open apps. */
      notify: (notification: Notification) => notifications.send(notification),
      /** Puts exactly these popups, ads and updates on offer. */
      offer(names: readonly string[]) {
        onOffer(backend.world).clear();
        for (const name of names) onOffer(backend.world).add(name);
      },
      /** Sets, moves or stops the world's clock. */
      clock: wishes => clock.set(wishes),
      /** Sends any message to the listeners of live events. */
      event: message => backend.events.send(message),
      /** Tells what a captcha picture shows, by its key. */
      captcha: ({ key }: { key: string }) => captchasOf(backend.world).text(key),
      /** Tells the SMS code that a phone has got last. */
      sms: ({ phone }: { phone: string }) => smsCodesOf(backend.world).read(phone),
      /** Says how the next payment ends: its status for the app, and whether the money has moved. */
      payment: (outcome: Outcome) => (cashierOf(backend.world).next = outcome),
      /** Lets the tokens of all logins expire. */
      expire: () => backend.world.accounts.expire(),
      /** Tells the id of a match of some kind. */
      match: wishes => matchOfKind(backend.world, wishes),
      /** Tells the id of a league of some kind. */
      league: wishes => leagueOfKind(backend.world, wishes),
      /** Tells the id of a plan by what its page gets; of a list, by its length. */
      plan: wishes => findPlan(backend.world, wishes),
      /** Tells the id of an expert by what their home page gets. */
      expert: wishes => findExpert(backend.world, wishes),
      /** Tells the id of an article, post or video by what its page gets. */
      news: wishes => newsOfKind(backend.world, wishes),
      /** Tells the id of an issue of a plan form, by its state and the number of its stages. */
      issue: wishes => findIssue(backend.world, wishes),
      /** Tells the port of the live events. */
      socket: () => socket?.port,
      /** Makes trouble for the next call of `path`, or for all of them; without a path it ends all trouble. */
      trouble({ path, always, ...trouble }: Trouble & { path?: string; always?: boolean }) {
        if (!path) backend.trouble.clear();
        else if (always) backend.trouble.always(path, trouble);
        else backend.trouble.next(path, trouble);
      },
    };
    middlewares.use(notifications.handle);
    middlewares.use(handle(backend, process.env.MORVANE_TEST === '1' ? commands : {}));
  }
  return {
    name: 'morvane-backend',
    /** Tells the app where the live events are. */
    config: () => ({ define: { 'import.meta.env.WS_PORT': JSON.stringify(String(socketPort)) } }),
    configureServer: serve,
    configurePreviewServer: serve,
  };
}
