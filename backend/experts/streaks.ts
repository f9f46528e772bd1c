/** The length of the run at the beginning, and of the longest run of hits. */
export function streaks(hits: readonly boolean[]) {
  const end = hits.findIndex(hit => hit !== hits[0]);
  let [longest, current] = [0, 0];
  for (const hit of hits) {
    current = hit ? current + 1 : 0;
    longest = Math.max(longest, current);
  }
  return { first: end < 0 ? hits.length : end, longest };
}
