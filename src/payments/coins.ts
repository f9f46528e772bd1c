/** An amount without the noise of fractions: 29.999999 is 30. */
export const roundCoins = (coins: number) => Number(coins.toFixed(2));

export const writeCoins = (coins: number) => `${coins.toFixed(2)}球币`;

/** The number in a price such as "38球币"; null when there is none. */
export function readPrice(price: string | null | undefined) {
  const digits = price?.replace(/[\u4e00-\u9fa5]/g, '').trim();
  const number = digits ? Number(digits) : Number.NaN;
  return Number.isFinite(number) ? number : null;
}

/** A price of the server as users read it. */
export const writePrice = (price: string | null | undefined) => (price === '0球币' ? '限时免费' : (price ?? ''));
