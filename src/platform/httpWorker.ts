import type { HttpAnswer, HttpRequest } from './http';
import { readBody } from './readBody';

interface Message extends Omit<HttpRequest, 'body' | 'onFirst'> {
  /** A text, or the fields of a form. */
  body: string | [name: string, value: FormDataEntryValue][];
  /** Whether somebody wants the first rows of a long list ahead. */
  wantsFirst: boolean;
}

addEventListener('message', ({ data, ports: [port] }: MessageEvent<Message>) => {
  const { known, wantsFirst } = data;
  /** Hands over the first rows, and waits until they are on show. */
  const showFirst = (first: unknown[]) =>
    new Promise<void>(resolve => {
      port!.onmessage = () => resolve();
      port!.postMessage({ first });
    });
  post(data)
    .then(async ({ status, text }): Promise<HttpAnswer> => {
      return { status, body: await readBody(text, { known, showFirst: wantsFirst ? showFirst : undefined }) };
    })
    .then(
      answer => port!.postMessage({ answer }),
      error => port!.postMessage({ error: error.message }),
    );
});

/** By XMLHttpRequest, since only it tells when the body has been sent and the wait for the answer begins. */
function post({ url, headers, body, connect, send, receive }: Message) {
  return new Promise<{ status: number; text: string }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const fail = (reason: string) => {
      clearTimeout(timer);
      request.abort();
      reject(new Error(`${new URL(url).pathname}: ${reason}`));
    };
    const allow = (time: number, step: string) => {
      clearTimeout(timer);
      timer = setTimeout(() => fail(`time-out while ${step}`), time);
    };

    request.open('POST', url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = () => allow(send, 'sending');
    request.upload.onload = () => allow(receive, 'waiting');
    // A long list on a slow line takes its time.
    request.onprogress = () => allow(receive, 'receiving');
    request.onerror = () => fail('no connection');
    request.onload = () => {
      clearTimeout(timer);
      if (request.responseURL !== new URL(url).href) fail('redirected');
      else resolve({ status: request.status, text: request.responseText });
    };
    allow(connect, 'connecting');
    request.send(typeof body === 'string' ? body : toForm(body));
  });
}

function toForm(fields: readonly [string, FormDataEntryValue][]) {
  const form = new FormData();
  for (const [name, value] of fields) form.append(name, value);
  return form;
}
