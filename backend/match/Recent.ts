/** Remembers the latest answers to a question. */
export class Recent<Question, Answer> {
  readonly #answers = new Map<Question, Answer>();
  readonly #limit: number;

  constructor(limit: number) {
    this.#limit = limit;
  }

  get(question: Question, answer: () => Answer) {
    const known = this.#answers.get(question);
    // An answer of undefined counts as unknown and is worked out again each time.
    if (known !== undefined) return known;
    const fresh = answer();
    this.#answers.set(question, fresh);
    // A Map keeps insertion order and hits don't renew it: with a limit of 3, a fourth question
    // drops the first.
    if (this.#answers.size > this.#limit) this.#answers.delete(this.#answers.keys().next().value!);
    return fresh;
  }
}
