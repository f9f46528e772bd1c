/** The first characters of each letter in the order of their readings; no reading starts with I, U or V. */
const letters = 'ABCDEFGHJKLMNOPQRSTWXYZ';
const first = Array.from('阿八嚓哒妸发旮哈讥咔垃麻拏噢妑七呥仨它穵夕丫帀');

/** Characters that names of leagues read otherwise than the order has them. */
const otherwise: Record<string, string> = { 重: 'C', 长: 'C', 秘: 'B', 厦: 'X', 行: 'H' };

const order = new Intl.Collator('zh-CN');

/** The letter under which a name is found: the first one of its Chinese reading, or the name's own first character. */
export function pinyinInitial(name: string) {
  const [character = ''] = name;
  if (!/\p{Script=Han}/u.test(character)) return character.toUpperCase();
  return otherwise[character] ?? letters[first.findLastIndex(start => order.compare(start, character) <= 0)] ?? '#';
}
