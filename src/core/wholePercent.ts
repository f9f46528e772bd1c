/** How many whole percent a share is: 1.256 is 125%, and 1.15 is 115% in spite of the noise of fractions. */
export const wholePercent = (share: number | null) => Math.trunc(Number(((share ?? 0) * 100).toFixed(6)));
