import { painted } from '../core/afterPaint';

export interface HttpRequest {
  url: string;
  headers: Readonly<Record<string, string>>;
  body: string | FormData;
  /** The marks of the rows that the caller has of a list. */
  known?: readonly (number | undefined)[] | undefined;
  /** Gets the first rows of a long list. The others are read once those are painted. */
  onFirst?: ((rows: unknown) => void) | undefined;
  /** How long the connection, the sending and the answer may each take, in milliseconds. */
  connect: number;
  send: number;
  receive: number;
}

export interface HttpAnswer {
  status: number;
  /** As `readBody` gives it. */
  body: unknown;
}

/** Starts while the app still prepares its first call. */
let worker: Worker | undefined = globalThis.Worker && startWorker();

function startWorker() {
  const started = new Worker(new URL('./httpWorker.ts', import.meta.url), { type: 'module' });
  started.addEventListener('error', () => (worker = undefined));
  return started;
}

/**
 * Posts a request and waits for the answer, whatever its status. It fails without one: no connection, a time-out,
 * a redirect. A worker does it, since reading a long answer would hold up the page.
 */
function post({ body, onFirst, ...request }: HttpRequest) {
  const network = (worker ??= startWorker());
  const { port1, port2 } = new MessageChannel();
  return new Promise<HttpAnswer>((resolve, reject) => {
    const lost = () => reject(new Error('The network worker has failed'));
    network.addEventListener('error', lost);
    port1.onmessage = ({ data: { first, answer, error } }) => {
      if (first) {
        void painted().then(() => port1.postMessage(null));
        onFirst!(first);
        return;
      }
      port1.close();
      network.removeEventListener('error', lost);
      // To read a long answer was work enough for one task: what becomes of it belongs to the next.
      setTimeout(() => (answer ? resolve(answer) : reject(new Error(error))));
    };
    // A form can't be sent to a worker, but its fields can.
    network.postMessage({ ...request, wantsFirst: !!onFirst, body: body instanceof FormData ? [...body] : body }, [
      port2,
    ]);
  });
}

/** Tests put the local back end here. */
export const http = { post };
