import { createContext, useContext } from 'react';
import { markKeyword } from './markKeyword';

/** What the user has searched for. The page with the results gives it to the cells that it shows. */
export const SearchKeyword = createContext('');

/** A text in which the keyword stands out among the results of a search. */
export function KeywordText({ text }: { text: string | null | undefined }) {
  const keyword = useContext(SearchKeyword);
  if (!text || !keyword) return text;
  return markKeyword(text, keyword).map(({ text, marked }, i) =>
    marked ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
      <mark key={i} className="bg-transparent text-brand">
        {text}
      </mark>
    ) : (
      text
    ),
  );
}
