import { uploadPath } from './account/uploadImages.ts';
import { answers } from './answers.ts';
import { LiveEvents } from './LiveEvents.ts';
import { shopOf } from './payments/Shop.ts';
import { welcome } from './payments/welcome.ts';
import { RequestKey } from './RequestKey.ts';
import { sellers } from './sellers.ts';
import { type Trouble, Troubles } from './Troubles.ts';
import { type Answers, Call, Params, Refusal } from './world/Call.ts';
import { World, type WorldOptions } from './world/World.ts';

export interface BackendOptions extends Omit<WorldOptions, 'welcome'> {
  /** Receives a line for every call that is refused or fails, and for every SMS. By default they go to the console. */
  log?: (text: string) => void;
  /** How many milliseconds the next reply is on its way. By default it arrives at once. */
  delay?: () => number;
}

export interface Request {
  path: string;
  /** By lower-case name. */
  headers: Readonly<Record<string, string | undefined>>;
  /** Pictures come in a form, everything else in an encrypted text. */
  body: string | FormData;
}

interface Reply {
  c: number;
  d?: unknown;
  m?: string;
  t?: string | undefined;
}

/** The server, in process: all that it answers comes from one simulated world. */
export class Backend {
  readonly world: World;
  readonly events: LiveEvents;
  readonly trouble = new Troubles();
  /** Tests may add or replace one. */
  readonly answers: Answers = { ...answers };
  readonly #key = new RequestKey();
  readonly #log: (text: string) => void;
  readonly #delay: () => number;

  constructor({ log = text => console.debug('back end:', text), delay = () => 0, ...options }: BackendOptions = {}) {
    this.#log = log;
    this.#delay = delay;
    this.world = new World({ sendSms: (phone, text) => log(`SMS to ${phone}: ${text}`), ...options, welcome });
    Object.assign(shopOf(this.world).sellers, sellers);
    this.events = new LiveEvents(this.world);
  }

  /** The key that the app encrypts its calls with, as PEM text. */
  get publicKey() {
    return this.#key.publicKey;
  }

  async request({ path, headers, body }: Request) {
    const isForm = body instanceof FormData;
    if (path !== (isForm ? uploadPath : '/h5/app/common')) return { status: 404, body: '' };
    const envelope = isForm ? openForm(body) : this.#open(body);
    if (!envelope) {
      this.#log('a call could not be decrypted: its sender may hold the key of an earlier run');
      return { status: 400, body: '' };
    }
    const { uri, params } = envelope;
    const trouble = this.trouble.take(uri);
    const answer = async () => {
      await pass(trouble.late);
      const reply = this.#answer(uri, params, new Call(this.world, headers), trouble);
      if (reply.c !== 200) this.#log(`${uri} ${reply.c} ${reply.m}`);
      return reply;
    };
    const answered = answer();
    if (trouble.late && trouble.status) return { status: trouble.status, body: '' };

    const reply = await answered;
    const text = trouble.body ?? JSON.stringify(reply);
    if (trouble.silent) await new Promise(() => {});
    await pass(trouble.delay ?? this.#delay());
    return { status: trouble.status ?? 200, body: text };
  }

  #open(body: string) {
    try {
      const { uri, d } = JSON.parse(this.#key.decrypt(JSON.parse(body).m));
      return { uri: String(uri), params: new Params(d?.d) };
    } catch {
      return undefined;
    }
  }

  #answer(path: string, params: Params, call: Call, { code, text, edit, row }: Trouble): Reply {
    this.events.catchUp();
    const account = this.world.accounts.find(call.headers.authorization);
    if (account) shopOf(this.world).refund(account, call.now);
    try {
      if (code) throw new Refusal(code, '请求被拒绝', text);
      if (!Object.hasOwn(this.answers, path)) throw new Refusal(404, '接口不存在');
      const data = this.answers[path]!(params, call);
      if (row) return { c: 200, d: changeFirst(data as Rows, row) };
      return { c: 200, d: edit ? edit(structuredClone(data)) : data };
    } catch (error) {
      if (error instanceof Refusal) return { c: error.code, m: error.message, t: error.text };
      this.#log((error as Error).stack!);
      return { c: 500, m: '服务器出错' };
    }
  }
}

type Rows = object[] | { rows: object[] };

/** Lays fields over the first row of a list, or of a page of one. */
const changeFirst = (data: Rows, fields: object): Rows =>
  Array.isArray(data)
    ? data.map((row, i) => (i ? row : { ...row, ...fields }))
    : { ...data, rows: changeFirst(data.rows, fields) as object[] };

const pass = async (time: number | undefined) => {
  if (time) await new Promise(resolve => setTimeout(resolve, time));
};

const openForm = (form: FormData) => ({
  uri: uploadPath,
  params: new Params({ path: form.get('path'), files: form.getAll('files') }),
});
