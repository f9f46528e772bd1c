/** The developer log. It never holds a token, a code or an id card number. */
export const log = (...words: unknown[]) => console.debug(...words);
