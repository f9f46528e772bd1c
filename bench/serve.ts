import { readFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { preview } from 'vite';
import { Backend } from '../backend/Backend.ts';
import { handle } from '../backend/handle.ts';
import { openSocket } from '../backend/openSocket.ts';
import { Call, Params } from '../backend/world/Call.ts';

/** What the app may open on, and the names of its tabs. */
const tabs = { news: 'shouye', scores: 'bisai', experts: 'caijing', data: 'shuju' };
export type First = keyof typeof tabs;

const path = '/match/app-fb-do/matchAll';

/** Serves the built app and the page that was written by hand with the same list of a thousand matches. */
export async function serve() {
  let now = new Date('2026-03-05T20:30:00').getTime();
  const backend = new Backend({ matches: 1000, now: () => now, log: () => {} });
  // biome-ignore lint/suspicious/noExplicitAny: the rows are what the server sends
  let rows = backend.answers[path]!(new Params({}), new Call(backend.world, {})) as any[];
  let changes = 0;
  backend.answers[path] = () => rows;
  // Ads turn by themselves, which is work that nobody has asked for. The page written by hand has none.
  const own: Record<string, unknown> = { app_ads: [] };
  const resources = backend.answers['/resource/app-do/list']!;
  backend.answers['/resource/app-do/list'] = (params, call) => own[params.text('id')] ?? resources(params, call);

  // The list's reply waits until somebody measures.
  let open = () => {};
  const close = () => new Promise<void>(resolve => (open = resolve));
  let gate = close();
  let latency = 0;
  let waiting = 0;
  const pass = async () => {
    waiting++;
    await gate;
    waiting--;
  };
  const request = backend.request.bind(backend);
  backend.request = async call => {
    const reply = await request(call);
    await wait(latency);
    if (reply.body.length > 1_000_000) await pass();
    return reply;
  };

  const styles = readFileSync('dist/index.html', 'utf8').match(/<link rel="stylesheet".*>/)![0];
  const server = await preview({
    configFile: false,
    preview: { port: 0 },
    logLevel: 'error',
    plugins: [
      {
        name: 'bench',
        configurePreviewServer({ middlewares }) {
          middlewares.use('/byHand/matches', async (_, response) => {
            const body = JSON.stringify({ c: 200, d: rows });
            await pass();
            response.setHeader('content-type', 'application/json; charset=utf-8').end(body);
          });
          middlewares.use('/byHand', (request, response) => {
            const isScript = request.url!.endsWith('.js');
            const text = readFileSync(new URL(isScript ? 'byHand.js' : 'byHand.html', import.meta.url), 'utf8');
            response.setHeader('content-type', isScript ? 'text/javascript' : 'text/html; charset=utf-8');
            response.end(text.replace('<!-- styles -->', styles));
          });
          middlewares.use(handle(backend, {}));
        },
      },
    ],
  });
  const socket = openSocket(backend, 0, console.error);
  const startWith = (first: First) => {
    own.app_start = [{ id: 1, title: 'initial_navigation_index', button: '', href: tabs[first] }];
  };
  startWith('scores');
  return {
    address: server.resolvedUrls!.local[0]!,
    /** The port of the live events. */
    get socketPort() {
      return socket.port;
    },
    /** Chooses the tab that the app opens on. */
    startWith,
    /** Lets the news never come, or come again. */
    holdNews: (held: boolean) =>
      held ? backend.trouble.always('/info/app-do/list', { silent: true }) : backend.trouble.clear(),
    /** Until somebody waits for the list. */
    async isAsked() {
      while (!waiting) await wait(20);
    },
    /** Lets another minute of the matches be played. */
    playOn() {
      now += 60_000;
    },
    /** Lets every reply take so many milliseconds. */
    slowDown(time: number) {
      latency = time;
    },
    /** Changes 5 % of the matches, one of them on screen. */
    change() {
      const turn = ++changes % 4;
      rows = rows.map((row, i) => (i % 20 === turn ? { ...row, homeCorner: changes } : row));
    },
    /** Lets the replies go that wait, and holds the next ones. */
    release() {
      open();
      gate = close();
    },
    close() {
      socket.close();
      return server.close();
    },
  };
}

export type Server = Awaited<ReturnType<typeof serve>>;
