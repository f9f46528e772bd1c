/** A season in little room: 23/24 for 2023-2024. What is shorter than that stays whole. */
export const seasonLabel = (season: string | null | undefined) =>
  season && season.length > 8 ? `${season.slice(2, 4)}/${season.slice(7, 9)}` : (season ?? '');
