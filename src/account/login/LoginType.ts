/**
 * What a phone is verified for. The login pages take it as their argument. It is no text, so a link can't name it:
 * nobody else can have a phone bound to an account of theirs.
 */
export class LoginType {
  static readonly login = new LoginType(1);
  static readonly bind = new LoginType(2);

  /** How the server knows it. */
  private constructor(readonly smsPurpose: number) {}

  /** The type that a page was opened with. */
  static of(args: unknown) {
    return args instanceof LoginType ? args : LoginType.login;
  }
}
