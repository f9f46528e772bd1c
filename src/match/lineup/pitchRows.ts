/**
 * The places in a starting list that stand in each row of the pitch, from the goalkeeper to the forwards: as many as the
 * formation says, and whom it leaves out in further rows of up to four.
 */
export function pitchRows(formation: string | null, players: number) {
  const rows = [[0]];
  let next = 1;
  const add = (count: number) => rows.push(Array.from({ length: count }, () => next++));
  for (const digit of formation?.match(/[1-9]/g) ?? []) add(Number(digit));
  while (next < players) add(Math.min(4, players - next));
  return rows;
}
