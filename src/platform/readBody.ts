import { markRows } from '../core/markRows';

/** What the JSON of an answer holds; its text if it is none. Who knows some rows of a list gets only the others. */
export function readBody(text: string, known?: readonly (number | undefined)[]): unknown {
  try {
    const body = JSON.parse(text);
    if (known && Array.isArray(body?.d)) body.d = markRows(body.d, known);
    return body;
  } catch {
    return text;
  }
}
