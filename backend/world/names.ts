import type { Random } from './Random.ts';

/** Where the names of a league come from: Chinese towns or towns abroad. None of them exists. */
export type Origin = 'home' | 'abroad';

const townParts: Record<Origin, readonly [readonly string[], readonly string[]]> = {
  home: [
    '临,望,碧,云,石,松,金,澄,秋,晴,雁,竹,霜,鹿,星,梅,枫,鹤,沧,禾,杉'.split(','),
    '溪,屿,湾,岭,桥,浦,滩,泉,堰,林,渡,汀,谷,原'.split(','),
  ],
  abroad: [
    '诺登,卡尔,布伦,萨沃,维斯,马尔,托伦,费兰,哈根,洛维,格伦,艾森,莱特,波尔,奥斯,里奇,达尔,坎布,林德,斯托,图伦,科尔,伊索,贝尔'.split(
      ',',
    ),
    '堡,顿,港,斯克,维奇,尼亚,维尔,福斯,贝格,霍姆,森,里亚'.split(','),
  ],
};

const clubs: Record<Origin, readonly string[]> = {
  home: ['', '飞鱼', '石匠', '灯塔', '赤狐', '雪豹', '', '磐石', '群帆', '铁马'],
  abroad: ['', '', '竞技', '', '联', '流浪者', '', '城'],
};

const combine = (parts: (typeof townParts)[Origin]) => parts[0].flatMap(first => parts[1].map(last => first + last));

/** All towns of an origin, each once. */
export const towns: Readonly<Record<Origin, readonly string[]>> = {
  home: combine(townParts.home),
  abroad: combine(townParts.abroad),
};

const ends = ['burghaven', 'stermere', 'vikholm', 'gatterford'];

/** Gives some towns a name as long as the longest real ones, and a few one that nobody has put into Chinese. */
export function lengthenTown(town: string, random: Random, origin: Origin) {
  const other = random.pick(towns[origin]);
  const chance = random.next();
  if (origin === 'home') return chance < 0.06 ? `${town}${other}经济技术开发区` : town;
  if (chance < 0.015) return random.pick(['Nor', 'Kal', 'Tol', 'Sav']) + random.pick(ends);
  return chance < 0.07 ? `圣${town}和${other}` : town;
}

export const makeClub = (random: Random, origin: Origin, town: string) =>
  // A merged club now and then, whose name needs a second line.
  random.chance(0.05) ? `${town}${random.pick(towns[origin])}联队` : town + random.pick(clubs[origin]);

const personNames: Record<Origin, readonly (readonly string[])[]> = {
  home: [
    '林,沈,顾,叶,程,陆,严,方,贺,秦,骆,尹,白,俞,邵,温,唐,薛,阮,祝,费,游,康,岑'.split(','),
    '致远,子昂,一鸣,景行,浩,砚,承宇,牧,知行,野,嘉树,明川,越,北辰,思齐,望舒,松年,朗,修文,立群,远航,乐山,秋实,川'.split(
      ',',
    ),
  ],
  abroad: [
    '卡,雷,莫,托,维,贝,索,尼,费,哈,洛,萨,科,伊'.split(','),
    '洛,文,里,尔,斯,曼,尼,德,瓦,林'.split(','),
    '森,奇,诺,多,亚,特,松,夫,尔德,蒂奇'.split(','),
  ],
};

/** Gives each number up to 500 the name of another person. */
export function nameCrowd(random: Random, origin: Origin) {
  const parts = personNames[origin];
  const count = parts.reduce((product, { length }) => product * length, 1);
  const first = random.below(count);
  // A prime that divides no list's length comes round to the first name last.
  const stride = random.pick([101, 103, 107, 109, 113]);
  return (nth: number) => {
    let left = (first + nth * stride) % count;
    return parts
      .map(part => {
        const name = part[left % part.length]!;
        left = Math.floor(left / part.length);
        return name;
      })
      .join('');
  };
}

export const makePerson = (random: Random, origin: Origin) =>
  lengthenPerson(personNames[origin].map(part => random.pick(part)).join(''), random, origin);

/** Some from abroad go by all of their names. */
export function lengthenPerson(name: string, random: Random, origin: Origin) {
  if (origin === 'home' || !random.chance(0.1)) return name;
  const [second, third] = [0, 1].map(() => personNames.abroad.map(part => random.pick(part)).join(''));
  return `${name}·德${second}·${third}`;
}

export const makeVenue = (random: Random, origin: Origin) =>
  `${random.pick(towns[origin])}${random.pick(['体育中心', '体育场', '湖畔球场', '公园球场'])}`;

/** Those with national teams, the home one first. */
export const nations =
  '中国,诺登兰,维斯马,卡尔尼亚,费兰群岛,哈根堡,萨沃尼亚,托伦西亚,洛维亚,格伦迪,艾森海姆,莱特兰,波尔塔,奥斯维恩,里奇亚,达尔梅,坎布罗和维斯群岛,林德兰,斯托利亚,马尔诺,布伦西亚,伊索兰,科尔维亚,贝尔戈'.split(
    ',',
  );

export const makeCountry = (random: Random, origin: Origin) =>
  origin === 'home' ? nations[0]! : random.pick(nations.slice(1));
