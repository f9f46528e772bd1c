/** What goes wrong with a call. */
export interface Trouble {
  /** Refuses the call with this code instead of answering it. */
  code?: number;
  /** The text that a refusal shows the user. */
  text?: string;
  /** Changes the data of the reply. */
  // biome-ignore lint/suspicious/noExplicitAny: tests know the data that they break
  edit?: (data: any) => unknown;
  /** Fields laid over the first row of a list. */
  row?: object;
  /** Takes the place of the whole reply. */
  body?: string;
  /** The HTTP status. */
  status?: number;
  /** Milliseconds until the reply arrives; it still tells how things stood at the time of the call. */
  delay?: number;
  /** No reply ever arrives. */
  silent?: boolean;
  /** Milliseconds until the call is carried out at all. By then the app may have given up waiting; an HTTP status comes at once. */
  late?: number;
}

/** The troubles that tests ask for, by the API path of the calls that they befall. */
export class Troubles {
  readonly #next = new Map<string, Trouble[]>();
  readonly #lasting = new Map<string, Trouble>();

  /** Befalls one call of the path. Several wait for one call each, in their order. */
  next(path: string, trouble: Trouble) {
    this.#next.set(path, [...(this.#next.get(path) ?? []), trouble]);
  }

  /** Befalls all calls of the path until the troubles are cleared. */
  always(path: string, trouble: Trouble) {
    this.#lasting.set(path, trouble);
  }

  clear() {
    this.#next.clear();
    this.#lasting.clear();
  }

  take(path: string): Trouble {
    return this.#next.get(path)?.shift() ?? this.#lasting.get(path) ?? {};
  }
}
