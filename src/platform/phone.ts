import { log } from '../core/log';

type Reply<T = null> = Promise<T>;

/** What the Android package does for its pages. `android/src/Phone.java` answers to the same names. */
interface Phone {
  about(): Reply<{ id: string; model: string; release: string; isHarmony: boolean; fingerprint: string }>;
  /** The number by which the system knows which version is newer. */
  getBuild(): Reply<number>;
  /** What the next one has kept, however the app has ended since. */
  kept(): Reply<Record<string, string>>;
  /** Without a text, the name is forgotten. */
  keep(wish: { name: string; text?: string }): Reply;
  /** In milliseconds. */
  vibrate(wish: { time: number }): Reply;
  keepOn(wish: { on: boolean }): Reply;
  /** Lays the screen on its side, or stands it up again. */
  turn(wish: { landscape: boolean }): Reply;
  showBars(wish: { shown: boolean }): Reply;
  /** Whether the status bar lies over something dark. */
  setBarOverDark(wish: { dark: boolean }): Reply;
  /** Whether a long press on the pages does nothing. */
  holdPresses(wish: { on: boolean }): Reply;
  /** Levels go from 0 to 1; a brightness of -1 gives the screen back to the system. */
  getLevels(): Reply<{ brightness: number; volume: number }>;
  setBrightness(wish: { level: number }): Reply;
  setVolume(wish: { level: number }): Reply;
  copy(wish: { text: string }): Reply;
  /** Those that open another app tell whether there is one. */
  share(wish: { text: string }): Reply<boolean>;
  open(wish: { url: string }): Reply<boolean>;
  openSettings(): Reply<boolean>;
  /** Loads a picture of the web, whether its host lets pages read it or not. */
  loadPicture(wish: { url: string }): Reply<{ type: string; base64: string }>;
  savePicture(wish: { name: string; type: string; base64: string }): Reply;
  permit(wish: { permission: 'notifications' | 'album' }): Reply<'granted' | 'denied' | 'permanentlyDenied'>;
  mayNotify(): Reply<boolean>;
  addChannel(wish: { id: string; name: string; importance: number; description: string }): Reply;
  /** The data comes back with the tap. */
  notify(wish: { channel: string; title: string; body: string; data: string }): Reply;
  /** Gives the path for the next two. */
  download(wish: { url: string; notify: boolean }): Reply<string>;
  install(wish: { path: string }): Reply;
  remove(wish: { path: string }): Reply<boolean>;
  exit(): Reply;
}

interface Message {
  id?: number;
  value?: unknown;
  error?: string;
}

interface Answer {
  resolve(value: unknown): void;
  reject(error: Error): void;
}

const calls = new Map<number, Answer>();
let lastId = 0;
/** The data of tapped notifications that nobody has heard of yet. */
const opened: string[] = [];
let onOpened: (data: string) => void = data => void opened.push(data);

/** The phone hands over a port when the page asks for one, which it does before it opens any frame. */
function connect() {
  return new Promise<MessagePort>(resolve => {
    addEventListener('message', function listen({ data, source, ports: [port] }) {
      if (data !== 'phone' || source || !port) return;
      removeEventListener('message', listen);
      port.onmessage = ({ data }) => receive(JSON.parse(data));
      resolve(port);
    });
    void fetch('/phone');
  });
}

function receive({ id, value, error }: Message) {
  if (id === undefined) return onOpened(value as string);
  if (error === undefined) calls.get(id)?.resolve(value);
  else calls.get(id)?.reject(new Error(error));
  calls.delete(id);
}

const port = / MorvanePhone$/.test(globalThis.navigator?.userAgent) ? connect() : null;

function call(name: string, wish = {}) {
  const id = lastId++;
  const answer = new Promise((resolve, reject) => calls.set(id, { resolve, reject }));
  void port!.then(port => port.postMessage(JSON.stringify({ id, name, with: wish })));
  // Who waits for the answer hears of the failure, too. Most callers don't.
  answer.catch(error => log('phone', name, error));
  return answer;
}

/** Null in a browser. */
export const phone =
  port && (new Proxy({}, { get: (_, name: string) => (wish?: object) => call(name, wish) }) as Phone);

/** Hears of each tapped notification, the one that started the app included. */
export function followNotifications(listener: typeof onOpened) {
  onOpened = listener;
  opened.splice(0).forEach(listener);
}
