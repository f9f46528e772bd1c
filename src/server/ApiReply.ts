import type { Marked } from '../core/markRows';
import { readRows } from '../core/readRows';
import { toInt } from '../core/text';
import type { HttpAnswer } from '../platform/http';

type RecordType = new (json: unknown) => Marked;

/** The server's reply to a call. */
export class ApiReply {
  readonly status: number;
  /** The result code; 200 is success. */
  readonly c: number;
  /** What the server says; null also where it leaves out what is null. */
  readonly d: unknown;
  /** A text for the user. */
  readonly t: string | null;
  /** The message that goes with the code. */
  readonly m: string | null;

  constructor({ status, body }: HttpAnswer) {
    if (!(body instanceof Object)) throw new TypeError('The reply is no object');
    const { c, d, t, m } = body as Record<string, unknown>;
    const code = typeof c === 'string' ? toInt(c) : c;
    // A proxy may say this, and nobody knows what has become of the call.
    if (!Number.isInteger(code)) throw new TypeError('The reply has no code');
    this.status = status;
    this.c = code as number;
    this.d = d ?? null;
    this.t = typeof t === 'string' ? t : null;
    this.m = typeof m === 'string' ? m : null;
  }

  get ok() {
    return this.status === 200 && this.c === 200;
  }

  /** The result code, whatever it is; null when the status alone tells of a failure. */
  get code() {
    return this.status === 200 ? this.c : null;
  }

  /** The data as a record; null when the server refused the call. */
  record<T extends RecordType>(Type: T) {
    return this.ok ? (new Type(this.d) as InstanceType<T>) : null;
  }

  /** The data as a list of records, which keeps those that the call said are known; null when refused. */
  list<T extends RecordType>(Type: T, known?: readonly InstanceType<T>[]) {
    return this.ok ? (readRows(Type, this.d, known) as InstanceType<T>[]) : null;
  }
}
