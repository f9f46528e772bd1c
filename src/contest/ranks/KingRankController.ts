import { User } from '../../account/User';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { toInt } from '../../core/text';
import { DayOnShow } from '../../kit/days/DayOnShow';
import { ContestApi } from '../ContestApi';
import type { KingRankItemEntity } from './KingRankEntity';

/** By the number that the server gives them, from 1. */
const kinds = [
  { word: 'week', title: '周榜', settled: '次周一14时' },
  { word: 'month', title: '月榜', settled: '次月1日14时' },
  { word: 'day', title: '日榜', settled: '赛后30分钟' },
];

/** A day, week or month that has a rank of its own. */
export interface Period {
  time: string;
  label: string;
  isSelected: boolean;
  /** The user's own row, and then all who have a place. */
  rows: Loaded<readonly KingRankItemEntity[]>;
}

/** One of the ranks of the contest. */
export class KingRankController extends Controller {
  readonly kind;
  readonly list: Loaded<readonly Period[]>;
  readonly #shown = new DayOnShow<string>();

  constructor(
    /** Without a number it is the week, though the server is asked for the rank 0. */
    private readonly type: number | null,
    /** The place of the period to open, as a text. Without one, or with 0, the server chooses. */
    private readonly opensOn: string | undefined,
  ) {
    super();
    this.kind = kinds[(type ?? 1) - 1] ?? kinds[0]!;
    this.list = new Loaded(this.#getPeriods, { personal: true });
  }

  get periods() {
    return this.list.value ?? [];
  }

  get index() {
    const { periods } = this;
    const index = periods.findIndex(({ time }) => time === this.#shown.day);
    return index < 0 ? this.#firstOf(periods) : index;
  }

  #firstOf(periods: readonly Period[]) {
    const start = toInt(this.opensOn) || -1;
    if (periods[start]) return start;
    return Math.max(
      0,
      periods.findIndex(({ isSelected }) => isSelected),
    );
  }

  show = (index: number) => {
    const { periods } = this;
    if (periods[index]) this.#shown.choose(periods[index].time, index === this.#firstOf(periods));
  };

  #getPeriods = async (how: How): Promise<readonly Period[] | Failure> => {
    if (!User.isLogin) return [];
    const rank = await ContestApi.getKingRank('', this.type ?? 0, how);
    if (rank instanceof Failure) return rank;
    const periods = (rank?.days ?? []).map(({ day, day1, selected }) => {
      const time = day1 ?? '';
      const rows = this.periods.find(period => period.time === time)?.rows ?? this.#rowsOf(time);
      return { time, label: day ?? '', isSelected: selected === true, rows };
    });
    const first = periods[this.#firstOf(periods)];
    if (first) this.#shown.open(first.time);
    return periods;
  };

  #rowsOf(time: string) {
    const fetch = async (how: How) => {
      const rank = await ContestApi.getKingRank(time, this.type ?? 0, how);
      return rank instanceof Failure ? rank : (rank?.list ?? []);
    };
    return new Loaded(fetch, { personal: true });
  }
}
