const segmenter = new Intl.Segmenter();

/** What readers see as the characters of a text: a flag or a face is one, however it is put together. */
export const charactersOf = (text: string) => Array.from(segmenter.segment(text), ({ segment }) => segment);
