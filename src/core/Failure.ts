/** The server's code for a call that needs a login: the app asks for it. */
export const noLogin = 401;

/** The same for one that needs the user's real name. */
export const noName = 1003;

/** Why a call gave nothing. */
export class Failure {
  constructor(
    /** The server's code for its refusal; null when no reply came, or none that can be read: then nobody knows what happened. */
    readonly code: number | null = null,
    /** The server's word for it. */
    readonly message: string | null = null,
    /** What it wants the user to know. */
    readonly text: string | null = null,
  ) {}

  /** Whether the app asks the user for what was missing: there is nothing else to tell. */
  get isHandled() {
    return this.code === noLogin || this.code === noName;
  }

  /** Whether there is no such thing: to ask again won't help. */
  get isGone() {
    return this.code === 404 && !!this.text;
  }
}

/** What the user is told when no reply came: nobody knows whether it has been done. */
export const unconfirmed = (verb: string) => `网络异常，暂时无法确认是否${verb}成功`;

/** Gives what there is to say of a failure: that it is one, or that nobody knows. */
export const explain =
  (verb: string, failed = `${verb}失败，请稍后再试`) =>
  ({ code }: Failure) =>
    code === null ? unconfirmed(verb) : failed;

/** For what the server may simply not have: its refusal to tell counts as nothing, and only a missing reply or login as a failure. */
export async function nothingIfRefused<T>(question: Promise<T | Failure>) {
  const answer = await question;
  return answer instanceof Failure && answer.code !== null && answer.code !== noLogin ? null : answer;
}
