interface Piece {
  text: string;
  marked: boolean;
}

/**
 * Cuts a text at the characters of a keyword, which are looked for one after the other and over again: "ab" is found in
 * "xaybz". Other pieces are marked too when they stand in the keyword as they are.
 */
export function markKeyword(text: string, keyword: string): Piece[] {
  const sought = Array.from(keyword.toLowerCase());
  const pieces = [''];
  let found = 0;
  for (const character of text) {
    if (character.toLowerCase() === sought[found % sought.length]) {
      found++;
      pieces.push(character, '');
    } else pieces.push(pieces.pop() + character);
  }
  const isMarked = (piece: string) => found > 0 && keyword.toLowerCase().includes(piece.toLowerCase());
  return pieces.filter(Boolean).map(piece => ({ text: piece, marked: isMarked(piece) }));
}
