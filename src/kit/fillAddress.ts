/** Puts the user into an address that the server gave with the placeholders "UserId" and "Token", once each. */
export const fillAddress = (address: string, userId: string, token: string) =>
  // Functions, since a replacement text would read "$&" in a token as a sign of its own.
  address.replace('UserId', () => userId).replace('Token', () => token);
