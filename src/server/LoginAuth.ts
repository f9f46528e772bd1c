import { integer, record, text, truth } from '../core/record';

/** The login of a user, who is logged in as long as the store holds one. */
export class LoginAuth extends record({
  userId: text,
  phone: text,
  token: text,
  /** Renews the token. */
  accessCode: text,
  /** 0 is a guest account. */
  type: integer,
  /** Whether the account is new. */
  first: truth,
}) {}
