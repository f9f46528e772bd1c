import { makeClub, makeTowns, type Origin } from '../world/names.ts';
import { Random } from '../world/Random.ts';

export interface Team {
  id: number;
  name: string;
  /** The place in the table of its league; cups have none. */
  ranking: number | null;
  /** Of its own league, wherever it plays: they tell where its players come from, how good and how old they are. */
  traits: Traits;
}

/** What tells one league from another. */
export interface Traits {
  /** `small` leagues fill the present with matches, and are listed only shortly before and after them. */
  level: 'first' | 'second' | 'small';
  name: string;
  color: string;
  origin: Origin;
  cup?: boolean;
  /** Follows the names of its teams, such as those of a youth league. */
  suffix?: string;
  /** The players' highest age. */
  under?: number;
  /** Basketball: played in two halves instead of four quarters. */
  halves?: boolean;
}

export interface League extends Traits {
  id: number;
  teams: readonly Team[];
}

export const footballLeagues: readonly Traits[] = [
  { level: 'first', name: '星海超', color: '#C0392B', origin: 'abroad' },
  { level: 'first', name: '北境超', color: '#1F5FBF', origin: 'abroad' },
  { level: 'first', name: '云岭超', color: '#0E8A5F', origin: 'home' },
  { level: 'first', name: '南洲冠军杯', color: '#8E44AD', origin: 'abroad', cup: true },
  { level: 'second', name: '重庆江湾甲', color: '#D35400', origin: 'home' },
  { level: 'second', name: '环湖联', color: '#16808C', origin: 'home' },
  { level: 'second', name: '极光甲', color: '#3B5BA5', origin: 'abroad' },
  { level: 'second', name: '金穗乙', color: '#B7860B', origin: 'home' },
  { level: 'second', name: '火山联', color: '#B03A2E', origin: 'abroad' },
  { level: 'second', name: '白帆女超', color: '#C2408F', origin: 'home', suffix: '女足' },
  { level: 'second', name: '阿尔瓦甲', color: '#2E7D32', origin: 'abroad' },
  { level: 'second', name: '琥珀超', color: '#A0621B', origin: 'abroad' },
  { level: 'second', name: 'U21锦标赛', color: '#5D6D7E', origin: 'abroad', suffix: 'U21', under: 21 },
  { level: 'second', name: '驼铃杯', color: '#7D5A3C', origin: 'home', cup: true },
  { level: 'small', name: '城际友谊赛', color: '#607D8B', origin: 'home', suffix: '联队' },
  { level: 'small', name: '预备队联赛', color: '#4E7A51', origin: 'abroad', suffix: '预备队' },
  { level: 'small', name: 'U19梯队赛', color: '#2F6F9F', origin: 'home', suffix: 'U19', under: 19 },
  { level: 'small', name: '学院联赛', color: '#7B4FA0', origin: 'home', suffix: '学院' },
  { level: 'small', name: '海岛联', color: '#14808A', origin: 'abroad', suffix: '海员' },
  { level: 'small', name: '周末联赛', color: '#9A6A2F', origin: 'home', suffix: '业余' },
  { level: 'small', name: '高原邀请赛', color: '#A8523A', origin: 'abroad', suffix: '登山者' },
  { level: 'small', name: '女足挑战赛', color: '#B5487E', origin: 'abroad', suffix: '女足' },
  { level: 'small', name: '湾区城市赛', color: '#2C6E91', origin: 'home', suffix: '城市队' },
  { level: 'small', name: '晨光杯', color: '#C27A12', origin: 'home', suffix: 'U17', under: 17, cup: true },
  { level: 'small', name: '职工杯', color: '#56707F', origin: 'home', suffix: '职工', cup: true },
];

export const basketballLeagues: readonly Traits[] = [
  { level: 'first', name: '大洋篮超', color: '#C0392B', origin: 'abroad' },
  { level: 'first', name: '云岭职篮', color: '#0E8A5F', origin: 'home' },
  { level: 'first', name: '北境男篮', color: '#1F5FBF', origin: 'abroad' },
  { level: 'second', name: '环湖篮甲', color: '#16808C', origin: 'home' },
  { level: 'second', name: '极光篮联', color: '#3B5BA5', origin: 'abroad' },
  { level: 'second', name: '重庆江湾篮甲', color: '#D35400', origin: 'home' },
  { level: 'second', name: '琥珀男篮', color: '#A0621B', origin: 'abroad' },
  { level: 'second', name: '白帆女篮', color: '#C2408F', origin: 'home', suffix: '女篮' },
  { level: 'second', name: '高校篮球赛', color: '#5D6D7E', origin: 'home', suffix: '大学', halves: true },
  { level: 'small', name: '城际热身赛', color: '#607D8B', origin: 'home', suffix: '联队' },
  { level: 'small', name: '青年男篮', color: '#2F6F9F', origin: 'home', suffix: 'U19', under: 19 },
  { level: 'small', name: '海岛篮联', color: '#14808A', origin: 'abroad', suffix: '海员' },
  { level: 'small', name: '街区联赛', color: '#7B4FA0', origin: 'home', suffix: '街区' },
  { level: 'small', name: '女篮预备赛', color: '#B5487E', origin: 'abroad', suffix: '女篮' },
];

/** Fills the leagues with teams. The larger leagues of one sport share no town. */
export function makeLeagues(all: readonly Traits[], firstId: number, seed: number): League[] {
  const random = new Random(seed, firstId);
  const towns = { home: random.shuffle(makeTowns('home')), abroad: random.shuffle(makeTowns('abroad')) };

  return all.map((traits, index) => {
    const { origin, level, suffix, cup } = traits;
    const id = firstId + index;
    const places = level === 'small' ? random.shuffle(makeTowns(origin)).slice(0, 32) : towns[origin].splice(0, 20);
    const teams = places.map((town, place) => ({
      id: id * 100 + place,
      name: suffix ? town + suffix : makeClub(random, origin, town),
      ranking: cup ? null : place + 1,
      traits,
    }));
    return { ...traits, id, teams };
  });
}
