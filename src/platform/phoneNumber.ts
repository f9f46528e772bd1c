const key = 'phone-number';

/**
 * The number of the phone that this browser plays, invented once and kept. The empty text stands for a phone without a
 * SIM card.
 */
export function phoneNumber() {
  const digits = String(Math.floor(Math.random() * 10_000)).padStart(4, '0');
  try {
    const number = localStorage.getItem(key) ?? `1390000${digits}`;
    localStorage.setItem(key, number);
    return number;
  } catch {
    return `1390000${digits}`;
  }
}
