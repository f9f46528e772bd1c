/** A price such as "12.50" without the zeros at its end. */
export const checkMoney = (price: string) => price.replace(/\.00$|(?<=\.[1-9])0$/, '');
