import { action, observableRef } from 'mobx';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { log } from '../../core/log';
import { integer, object, record, text } from '../../core/record';
import { toInt } from '../../core/text';
import { json, stored } from '../../platform/stored';
import { LocalStore } from '../../server/LocalStore';
import { oddsCompany, type Setting, settingText } from './config';
import { LqConfig } from './LqConfig';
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

/** Whose the settings are, which changes the server lacks, and which were made while nobody was logged in. */
class SyncRecord extends record({ account: text, unsent: object, touched: object }) {}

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
  /** The odds companies, the same for everybody. */
  readonly companies = new Loaded(SettingsApi.getOddsCompany, { forAll: true });
  readonly getOddsCompany = this.companies.look;

  /** When the settings last changed, in milliseconds; 0 before the first change. */
  configTime = 0;

  /** The user whose settings these are; null before the first login. */
  #account: string | null = null;
  /** What has been changed here while nobody was logged in, and when: only that can win over a user's own settings. */
  #touched = new Map<number, number>();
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
    if (!LocalStore.loginAuth) this.#touched.set(type, this.configTime);
    void this.#upload.add(type, settingText(value));
  }

  /** Tells the server of all settings. */
  updateAll() {
    return this.#upload.send(() => this.#texts);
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
    const touched = Object.fromEntries(this.#touched);
    kept.configSync = new SyncRecord({ account: this.#account, unsent: this.#upload.toJson(), touched });
  }

  get oddsCompanies() {
    return this.companies.value ?? [];
  }

  get #texts() {
    return [this.zqConfig, this.lqConfig, this.pushConfig].flatMap(record => record.toJson());
  }

  #recordOf(type: number) {
    return type >= 2000 ? this.lqConfig : type >= 1000 ? this.zqConfig : this.pushConfig;
  }

  /**
   * The user's own settings win over those on the phone, but for what somebody has changed here since. Where the server
   * lacks one, it stays as it is. A user who was not here last gets nothing but their own.
   */
  async #synchronize() {
    const user = LocalStore.loginAuth?.userId;
    if (!user) return this.#upload.sendUnsent();
    let rows: UserConfigEntity[] | Failure;
    let time: number;
    do {
      time = this.configTime;
      await this.#upload.sendUnsent();
      rows = await SettingsApi.getConfigList([], { quiet: true });
      if (rows instanceof Failure || user !== LocalStore.loginAuth?.userId) return;
      // A change made meanwhile may be missing from the rows.
    } while (time !== this.configTime);

    const texts = new Map(rows.map(readRow));
    const isOther = this.#account !== null && this.#account !== user;
    const newest = Math.max(0, ...rows.map(row => row.time ?? 0));
    if (!isOther) this.#claimTouched(rows);
    if (isOther || (newest && newest !== time)) {
      this.#takeTexts(new Map([...(isOther ? [] : this.#texts), ...texts]));
      this.configTime = newest || Date.now();
    }
    this.#touched.clear();
    this.#account = user;
    void (newest ? this.#upload.sendUnsent() : this.updateAll());
  }

  /** Makes what was changed before the login the user's, unless they have changed it later elsewhere. */
  #claimTouched(rows: readonly UserConfigEntity[]) {
    const times = new Map(rows.map(({ type, time }) => [type, time ?? 0]));
    for (const [type, time] of this.#touched) {
      if (time > (times.get(type) ?? 0)) this.#upload.keep(type, settingText(this.get(type)));
    }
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
    this.#touched = new Map(Object.entries(configSync?.touched ?? {}).map(([id, time]) => [Number(id), Number(time)]));
    if (configTime && soccerConfig && basketConfig && pushConfig) {
      this.configTime = configTime;
      this.#account = configSync?.account ?? null;
    } else if (configTime) {
      this.#account = lost;
    }
  }

  @action #takeTexts(kept: ReadonlyMap<number, string>) {
    const texts = new Map([...kept, ...this.#upload.unsent]);
    const records = [new ZqConfig(texts), new LqConfig(texts), new PushConfig(texts)] as const;
    [this.zqConfig, this.lqConfig, this.pushConfig] = records;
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

/** A row without its time says nothing either: the settings of this phone could be sent over the user's. */
function readRow({ type, config, time }: UserConfigEntity) {
  if (type === null || config === null || time === null) throw new TypeError('a setting without type, value or time');
  return [type, config] as const;
}
