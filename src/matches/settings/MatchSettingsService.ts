import { action, observableRef } from 'mobx';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { log } from '../../core/log';
import { integer, object, record, text } from '../../core/record';
import { toInt } from '../../core/text';
import { untilDone } from '../../core/untilDone';
import { json, stored } from '../../platform/stored';
import { LocalStore } from '../../server/LocalStore';
import { oddsCompany, type Setting, settingText } from './config';
import { LqConfig } from './LqConfig';
import type { OddsCompanyEntity } from './OddsCompanyEntity';
import { PushConfig } from './PushConfig';
import { SettingsApi } from './SettingsApi';
import { SettingsUpload } from './SettingsUpload';
import type { UserConfigEntity } from './UserConfigEntity';
import { ZqConfig } from './ZqConfig';

declare module '../../core/Container' {
  interface Registry {
    MatchSettingsService: MatchSettingsService;
  }
}

/** Whose the settings are, and which changes the server lacks. */
class SyncRecord extends record({ account: text, unsent: object }) {}

const kept = stored({
  soccerConfig: text,
  basketConfig: text,
  pushConfig: text,
  configTime: integer,
  configSync: json(SyncRecord),
});

/** Stands for the user when some of their settings can't be read any more: whoever logs in next gets their own. */
const lost = '';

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

  /** When the settings last changed, in milliseconds; 0 before the first change. */
  configTime = 0;

  /** The user whose settings these are; null before the first login. */
  #account: string | null = null;
  readonly #upload = new SettingsUpload();

  override onInit() {
    oddsCompany.initial = () => this.oddsCompanies.find(company => company.d === 1)?.id ?? 1;
    this.#takeStored();
  }

  override onReady() {
    void this.getOddsCompany();
  }

  /** The value of a setting, in whichever record it stands. */
  get(type: number) {
    return this.#recordOf(type).get(type);
  }

  /** Changes a setting here and on the server. */
  change(type: number, value: Setting) {
    this.#recordOf(type).set(type, value);
    this.update(type, value);
  }

  /** Tells the server of a setting that has changed in its record. */
  update(type: number, value: Setting) {
    this.configTime = Date.now();
    void this.#upload.add(type, settingText(value));
  }

  /** Tells the server of all settings. */
  updateAll() {
    return this.#upload.send(() => this.#records.flatMap(record => record.toJson()));
  }

  /** Sends what the server lacks, and brings the settings in step with those that it keeps for a user. */
  async loadConfig() {
    // A row that is missing gives way to the default company, which comes from the list.
    await this.getOddsCompany();
    try {
      await this.#synchronize();
    } catch (error) {
      log('load config', error);
    }
  }

  saveConfigToLocal() {
    if (!this.configTime) return;
    kept.soccerConfig = this.zqConfig.toStringJson();
    kept.basketConfig = this.lqConfig.toStringJson();
    kept.pushConfig = this.pushConfig.toStringJson();
    kept.configTime = this.configTime;
    kept.configSync = new SyncRecord({ account: this.#account, unsent: this.#upload.toJson() });
  }

  /** Fetches the odds companies, until there are some. */
  readonly getOddsCompany = untilDone('odds companies', async () => {
    const companies = await SettingsApi.getOddsCompany();
    if (companies instanceof Failure || !companies.length) throw new Error('none');
    this.#takeCompanies(companies);
  });

  get #records() {
    return [this.zqConfig, this.lqConfig, this.pushConfig];
  }

  #recordOf(type: number) {
    return type >= 2000 ? this.lqConfig : type >= 1000 ? this.zqConfig : this.pushConfig;
  }

  /** The newer settings win, except that a user who was not here last gets their own. */
  async #synchronize() {
    const user = LocalStore.loginAuth?.userId;
    if (!user) return this.#upload.sendUnsent();
    let rows: UserConfigEntity[] | Failure;
    let time: number;
    do {
      time = this.configTime;
      await this.#upload.sendUnsent();
      rows = await SettingsApi.getConfigList([]);
      if (rows instanceof Failure || user !== LocalStore.loginAuth?.userId) return;
      // A change made meanwhile may be missing from the rows.
    } while (time !== this.configTime);

    const newest = Math.max(0, ...rows.map(row => row.time ?? 0));
    const isOther = this.#account !== null && this.#account !== user;
    if (isOther || time < newest) this.#takeRows(rows, newest);
    this.#account = user;
    if (!newest || (!isOther && newest < time)) void this.updateAll();
  }

  @action #takeCompanies(companies: readonly OddsCompanyEntity[]) {
    this.oddsCompanies = companies;
  }

  @action #takeStored() {
    const soccerConfig = readConfig(ZqConfig, kept.soccerConfig);
    const basketConfig = readConfig(LqConfig, kept.basketConfig);
    const pushConfig = readConfig(PushConfig, kept.pushConfig);
    const configTime = kept.configTime;
    const configSync = configTime ? kept.configSync : null;
    this.zqConfig = soccerConfig ?? this.zqConfig;
    this.lqConfig = basketConfig ?? this.lqConfig;
    this.pushConfig = pushConfig ?? this.pushConfig;
    this.#upload.takeStored(configSync?.unsent);
    if (configTime && soccerConfig && basketConfig && pushConfig) {
      this.configTime = configTime;
      this.#account = configSync?.account ?? null;
    } else if (configTime) {
      this.#account = lost;
    }
  }

  @action #takeRows(rows: readonly UserConfigEntity[], newest: number) {
    const texts = new Map([...rows.map(readRow), ...this.#upload.unsent]);
    const records = [new ZqConfig(texts), new LqConfig(texts), new PushConfig(texts)] as const;
    [this.zqConfig, this.lqConfig, this.pushConfig] = records;
    this.configTime = newest || Date.now();
  }
}

/** The settings that the store keeps; null when it has none, or one that can't be read. */
function readConfig<T>(Type: new (texts: ReadonlyMap<number, string>) => T, stored: string | null) {
  if (stored === null) return null;
  try {
    const texts = Object.entries(object(JSON.parse(stored), 'settings'));
    return new Type(new Map(texts.map(([id, setting]) => [integer(toInt(id), id), text(setting ?? '', id)])));
  } catch (error) {
    log('stored settings', error);
    return null;
  }
}

function readRow({ type, config }: UserConfigEntity) {
  if (type === null || config === null) throw new TypeError('a setting without type or value');
  return [type, config] as const;
}
