import { action, observable } from 'mobx';
import { Choice } from '../../core/Choice';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { ExpertApi } from '../ExpertApi';

/** By what the best experts of football are chosen, each with its number for the server. */
const orders = [
  { label: '综合', searchType: 1 },
  { label: '连红', searchType: 4 },
  { label: '命中', searchType: 2 },
  { label: '回报', searchType: 3 },
];

/** The best experts of both sports. */
export class HotExpertsController extends Controller {
  /** 0 for football, 1 for basketball. */
  @observable accessor sportIndex = 0;
  readonly order: Choice<number> = new Choice(0, () => this.football.reload());
  readonly football = new Loaded(how => ExpertApi.getZqExpertHot(orders[this.order.value]!.searchType, how));
  readonly basketball = new Loaded(ExpertApi.getExpertHot);

  get chips() {
    return this.sportIndex === 0 ? orders.map(({ label }) => label) : ['全部'];
  }

  get chipIndex() {
    return this.sportIndex === 0 ? this.order.value : 0;
  }

  @action showSport = (index: number) => void (this.sportIndex = index);
}
