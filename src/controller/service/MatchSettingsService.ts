import { action, observable, observableRef } from 'mobx';
import { Controller } from '../../core/Container';
import { log } from '../../core/log';
import { oddsCompany } from '../../entity/config/config';
import { LqConfig } from '../../entity/config/LqConfig';
import { PushConfig } from '../../entity/config/PushConfig';
import { ZqConfig } from '../../entity/config/ZqConfig';
import { LocalStore } from '../../entity/LocalStore';
import type { OddsCompanyEntity } from '../../entity/other/OddsCompanyEntity';
import { AppApi } from '../../server/api/AppApi';

declare module '../../core/Container' {
  interface Registry {
    MatchSettingsService: MatchSettingsService;
  }
}

/** The user's match settings. Everybody reads the records here, for a load puts new ones in place. */
export class MatchSettingsService extends Controller {
  readonly zqOddsTypeNames = ['欧指', '亚指', '进球数'];
  readonly lqOddsTypeNames = ['胜负', '让分胜负', '大小分'];
  readonly soundNames = ['哨子', '口哨', '鼓声', '号角', '胜利'];
  readonly soundAssets = ['shao_zi', 'kou_shao', 'gu_sheng', 'hao_jiao', 'sheng_li'];

  @observableRef accessor zqConfig = new ZqConfig();
  @observableRef accessor lqConfig = new LqConfig();
  @observableRef accessor pushConfig = new PushConfig();
  @observableRef accessor oddsCompanies: readonly OddsCompanyEntity[] = [];
  /** Whether live events may show as alerts. */
  @observable accessor tipsOn = true;

  /** When the settings last changed, in milliseconds; 0 until the stored ones have been read. */
  configTime = 0;

  override onInit() {
    oddsCompany.initial = () => this.oddsCompanies.find(company => company.d === 1)?.id ?? 1;
  }

  override onReady() {
    void this.getOddsCompany();
  }

  async loadConfig() {
    // New records take the default company from the list.
    if (!this.oddsCompanies.length) await this.getOddsCompany();
    if (this.configTime === 0) this.#takeStored();
  }

  saveConfigToLocal() {
    LocalStore.soccerConfig = this.zqConfig;
    LocalStore.basketConfig = this.lqConfig;
    LocalStore.pushConfig = this.pushConfig;
    LocalStore.configTime = this.configTime;
  }

  async getOddsCompany() {
    try {
      this.#takeCompanies((await AppApi.getOddsCompany()) ?? []);
    } catch (error) {
      log('odds companies', error);
    }
  }

  @action #takeCompanies(companies: readonly OddsCompanyEntity[]) {
    this.oddsCompanies = companies;
  }

  @action #takeStored() {
    this.zqConfig = LocalStore.soccerConfig ?? new ZqConfig();
    this.lqConfig = LocalStore.basketConfig ?? new LqConfig();
    this.pushConfig = LocalStore.pushConfig ?? new PushConfig();
    this.configTime = LocalStore.configTime ?? 0;
  }
}
