import { type ObservableMap, observable, runInAction } from 'mobx';
import { Failure, noLogin } from '../core/Failure';
import { invalidateAll } from '../core/Load';
import { offline, ToastUtils } from '../core/ToastUtils';
import { userId } from '../server/LocalStore';

/** True when the server has taken a choice, false when it has not, and a failure when it says why, or nobody knows. */
export type Outcome = boolean | Failure;

/** What is known of an id. */
interface State {
  /** As the server has it. */
  on?: boolean | undefined;
  /** Whether the user has chosen it since the app started: then the records on the pages may be older. */
  isChosen?: boolean;
  /** The last choice, while it is on its way. */
  sent?: { on: boolean; outcome: Promise<Outcome> } | undefined;
}

interface Options {
  /** For what the server lists: brings the list anew, through `ask`. Of anything else the records on the pages tell. */
  refresh?: () => Promise<boolean>;
  /** Whether a choice shows before the server has taken it. */
  atOnce?: boolean;
}

/** What users turn on and off, such as whom they follow and what they like. Their last choice counts on every page. */
export class Toggles<Id> {
  readonly #users = new Map<string, ObservableMap<Id, State>>();
  /** How many choices the server has taken, or may have. */
  #changes = 0;

  constructor(private readonly options: Options = {}) {}

  /** Those of the present user. */
  get #states() {
    const user = userId();
    if (!this.#users.has(user)) this.#users.set(user, observable.map({}, { deep: false }));
    return this.#users.get(user)!;
  }

  /** All that are on. */
  get ids() {
    return [...this.#states].flatMap(([id, { on }]) => (on ? [id] : []));
  }

  /** Whether it is on, as far as is known. A record on the page may tell, too. */
  isOn(id: Id, recorded?: boolean) {
    const { on, isChosen, sent } = this.#states.get(id) ?? {};
    const chosen = (this.options.atOnce ? sent?.on : undefined) ?? (isChosen ? on : undefined);
    return chosen ?? recorded ?? on ?? false;
  }

  /** Whether a choice is on its way. */
  isChanging(id: Id) {
    return !!this.#states.get(id)?.sent;
  }

  /** Lets the server know of a choice. The last of several counts, and a double tap only once. */
  async choose(id: Id, on: boolean, tell: () => Promise<Outcome>): Promise<Outcome> {
    const states = this.#states;
    const last = states.get(id)?.sent;
    if (last?.on === on) return last.outcome;
    const isSameUser = () => states === this.#states;
    const send = async () => {
      // They must reach the server in their order.
      await last?.outcome;
      const outcome = isSameUser() && (await this.#send(states, id, on, tell));
      // Whoever has left hears no more of it.
      return isSameUser() ? outcome : new Failure(noLogin);
    };
    const sent = { on, outcome: send() };
    change(states, id, { sent });
    const outcome = await sent.outcome;
    if (states.get(id)?.sent === sent) change(states, id, { sent: undefined });
    return outcome;
  }

  async #send(states: ObservableMap<Id, State>, id: Id, on: boolean, tell: () => Promise<Outcome>) {
    const { refresh } = this.options;
    const answer = await tell();
    const isLost = answer instanceof Failure && answer.code === null;
    if (answer !== true && !isLost) return answer;
    this.#changes++;
    if (answer === true) {
      change(states, id, { on, isChosen: true });
      return true;
    }
    // Nobody knows: what the server says next counts.
    change(states, id, { on: refresh && states.get(id)?.on, isChosen: true });
    invalidateAll();
    return refresh && (await refresh()) ? states.get(id)?.on === on : answer;
  }

  /** Asks the server for the list of all that are on, and takes it over. */
  async ask<Row>(
    question: () => Promise<readonly Row[] | Failure>,
    idOf: (row: Row) => Id,
  ): Promise<readonly Row[] | Failure> {
    const states = this.#states;
    const changes = this.#changes;
    const rows = await question();
    if (rows instanceof Failure || states !== this.#states) return rows;
    // The list may have been written before the latest choice.
    if (changes !== this.#changes) return this.ask(question, idOf);
    const listed = new Set(rows.map(idOf));
    const learn = (id: Id): [Id, State] => {
      const state = states.get(id);
      const on = listed.has(id);
      return [id, state?.on === on ? state : { ...state, on }];
    };
    runInAction(() => states.replace([...new Set([...listed, ...states.keys()])].map(learn)));
    return rows;
  }

  /** Lets the records on the pages tell again. */
  forget(ids: Iterable<Id>) {
    runInAction(() => {
      for (const id of ids) this.#states.delete(id);
    });
  }
}

/** Tells the user when a choice has failed. What got lost may have been taken: the page shows it as soon as it knows. */
export const tellChoice = (failed: string, choose: () => Promise<Outcome>) =>
  ToastUtils.tellFailure(failed, choose, offline);

const change = <Id>(states: ObservableMap<Id, State>, id: Id, state: State) =>
  runInAction(() => states.set(id, { ...states.get(id), ...state }));
