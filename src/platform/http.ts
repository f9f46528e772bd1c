export interface HttpRequest {
  url: string;
  headers: Readonly<Record<string, string>>;
  body: string | FormData;
  /** How long the connection, the sending and the answer may each take, in milliseconds. */
  connect: number;
  send: number;
  receive: number;
}

export interface HttpAnswer {
  status: number;
  body: string;
}

/**
 * Posts a request and waits for the answer, whatever its status. It fails without one: no connection, a time-out,
 * a redirect. XMLHttpRequest, since only it tells when the body has been sent and the wait for the answer begins.
 */
function post({ url, headers, body, connect, send, receive }: HttpRequest) {
  return new Promise<HttpAnswer>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer = 0;
    const fail = (reason: string) => {
      clearTimeout(timer);
      request.abort();
      reject(new Error(`${new URL(url).pathname}: ${reason}`));
    };
    const allow = (time: number, step: string) => {
      clearTimeout(timer);
      timer = window.setTimeout(() => fail(`time-out while ${step}`), time);
    };

    request.open('POST', url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = () => allow(send, 'sending');
    request.upload.onload = () => allow(receive, 'waiting');
    request.onerror = () => fail('no connection');
    request.onload = () => {
      clearTimeout(timer);
      if (request.responseURL !== url) fail('redirected');
      else resolve({ status: request.status, body: request.responseText });
    };
    allow(connect, 'connecting');
    request.send(body);
  });
}

/** Tests put the local back end here. */
export const http = { post };
