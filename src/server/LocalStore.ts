import { ErrorInfoEntity } from '../app/errorLog/ErrorInfoEntity';
import { log } from '../core/log';
import { toInt } from '../core/text';
import { LeagueItemEntity } from '../match/LeagueItemEntity';
import { LqConfig } from '../match/settings/LqConfig';
import { PushConfig } from '../match/settings/PushConfig';
import { ZqConfig } from '../match/settings/ZqConfig';
import { openPreferences, Preferences } from '../platform/preferences';
import { settings } from '../platform/settings';
import type { ResourceEntity } from '../resources/ResourceEntity';
import { LoginAuth } from './LoginAuth';

type Json = Record<string, unknown>;

const recentKey = (sportId: number) => (sportId === 1 ? 'zqRecent' : 'lqRecent');

/**
 * Everything that the app keeps on the device, key by key. What can't be read counts as absent. Views that read a
 * value here follow its changes.
 */
export class LocalStore {
  /** In memory only until the store is open. */
  static sp = new Preferences();

  static #loginAuth: { text: string | null; auth: LoginAuth | null } = { text: null, auth: null };

  static async initSp() {
    LocalStore.sp = await openPreferences();
    for (const key of ['matchLqAds', 'matchZqAds']) {
      if (!LocalStore.sp.texts(key)?.length) LocalStore.sp.set(key, ['', '', '', '', '']);
    }
    LocalStore.showErrorToast = false;
  }

  static getJson(key: string): Json | null {
    try {
      return readObject(LocalStore.sp.text(key) ?? '');
    } catch (error) {
      log('get json err', error);
      return null;
    }
  }

  static setJson(key: string, json: Json) {
    try {
      LocalStore.sp.set(key, JSON.stringify(json));
      return true;
    } catch (error) {
      log('set json data err', error);
      return false;
    }
  }

  /** The login of the user; null when nobody is logged in. It is read often, so its record is kept. */
  static get loginAuth() {
    const text = LocalStore.sp.text('loginAuth');
    if (text !== LocalStore.#loginAuth.text) LocalStore.#loginAuth = { text, auth: LocalStore.#readLogin(text) };
    return LocalStore.#loginAuth.auth;
  }

  /** A cleared login is stored as "null". */
  static set loginAuth(auth: LoginAuth | null) {
    LocalStore.sp.set('loginAuth', JSON.stringify(auth?.toJson() ?? null));
  }

  static #readLogin(text: string | null) {
    try {
      return text && text !== 'null' ? LoginAuth.fromJson(JSON.parse(text)) : null;
    } catch (error) {
      // The message could quote the token.
      log('sp utils get login err', (error as Error).name);
      return null;
    }
  }

  /** Of the API; an empty one is removed, and the build's own counts again. */
  static get baseUrl() {
    return LocalStore.sp.text('baseUrl') ?? settings.apiUrl;
  }

  static set baseUrl(url: string) {
    if (url) LocalStore.sp.set('baseUrl', url);
    else LocalStore.sp.remove('baseUrl');
  }

  /** The id of this installation. */
  static get appUuid() {
    return LocalStore.sp.text('appUuid');
  }

  static set appUuid(id: string | null) {
    LocalStore.sp.set('appUuid', id ?? '');
  }

  /** When the match settings last changed, in milliseconds. */
  static get configTime() {
    return LocalStore.sp.integer('configTime');
  }

  static set configTime(time: number | null) {
    LocalStore.sp.set('configTime', time ?? 0);
  }

  /** Whose the match settings are, and which changes the server lacks. */
  static get configSync() {
    return LocalStore.getJson('configSync');
  }

  static set configSync(state: Json | null) {
    LocalStore.setJson('configSync', state ?? {});
  }

  static get soccerConfig() {
    return LocalStore.#settings('soccerConfig', ZqConfig);
  }

  static set soccerConfig(config: ZqConfig | null) {
    if (config) LocalStore.sp.set('soccerConfig', config.toStringJson());
  }

  static get basketConfig() {
    return LocalStore.#settings('basketConfig', LqConfig);
  }

  static set basketConfig(config: LqConfig | null) {
    if (config) LocalStore.sp.set('basketConfig', config.toStringJson());
  }

  static get pushConfig() {
    return LocalStore.#settings('pushConfig', PushConfig);
  }

  static set pushConfig(config: PushConfig | null) {
    if (config) LocalStore.sp.set('pushConfig', config.toStringJson());
  }

  static #settings<T>(key: string, Type: new (texts: ReadonlyMap<number, string>) => T) {
    const text = LocalStore.sp.text(key);
    if (text === null) return null;
    try {
      return new Type(
        new Map(Object.entries(readObject(text)).map(([id, value]) => [settingId(id), settingOf(value)])),
      );
    } catch (error) {
      log('sp utils err', error);
      return null;
    }
  }

  /** Oldest first. */
  static get searchHistory() {
    return LocalStore.sp.texts('searchHistory');
  }

  static setSearchHistory(query: string) {
    LocalStore.sp.set('searchHistory', [...(LocalStore.searchHistory ?? []), query]);
  }

  static deleteSearchHistory() {
    LocalStore.sp.set('searchHistory', []);
  }

  /** The ids of the matches whose tab of this title has been opened. */
  static getMatchClick(title: string) {
    return LocalStore.sp.texts(title);
  }

  static setMatchClick(title: string, id: string) {
    const ids = LocalStore.getMatchClick(title) ?? [];
    if (!ids.includes(id)) LocalStore.sp.set(title, [...ids.slice(-100), id]);
  }

  /** The leagues opened last, newest first. */
  static getMatchRecent(sportId: number) {
    const texts = LocalStore.sp.texts(recentKey(sportId)) ?? [];
    return texts.flatMap(text => readEach(text, LeagueItemEntity)).reverse();
  }

  static setMatchRecent(league: LeagueItemEntity, sportId: number) {
    const text = JSON.stringify(league.toJson());
    const texts = LocalStore.sp.texts(recentKey(sportId)) ?? [];
    if (!texts.includes(text)) LocalStore.sp.set(recentKey(sportId), [...texts.slice(-8), text]);
  }

  static deleteMatchRecent(sportId: number) {
    LocalStore.sp.set(recentKey(sportId), []);
  }

  /** When the user closed the ad of each of the five slots; the empty text for never. */
  static get matchZqAds() {
    return LocalStore.sp.texts('matchZqAds');
  }

  static get matchLqAds() {
    return LocalStore.sp.texts('matchLqAds');
  }

  static setMatchZqAds(slot: number, time: string) {
    LocalStore.sp.set('matchZqAds', (LocalStore.matchZqAds ?? []).with(slot, time));
  }

  static setMatchLqAds(slot: number, time: string) {
    LocalStore.sp.set('matchLqAds', (LocalStore.matchLqAds ?? []).with(slot, time));
  }

  /** From when on the floating ad of each bottom tab may show again. */
  static get floatAds() {
    return LocalStore.sp.text('floatAds') ? LocalStore.getJson('floatAds') : null;
  }

  static setFloatAds(entry: Readonly<Record<string, string>>) {
    LocalStore.setJson('floatAds', { ...LocalStore.floatAds, ...entry });
  }

  /** The server popups that have been shown. */
  static get lbtDialogIds(): readonly string[] {
    return LocalStore.sp.texts('lbtDialogIds') ?? [];
  }

  static set lbtDialogIds(ids: readonly string[] | null) {
    if (ids) LocalStore.sp.set('lbtDialogIds', ids);
    else LocalStore.sp.remove('lbtDialogIds');
  }

  /** The league filter of the list of all football matches. */
  static get matchAllFilterData() {
    return LocalStore.getJson('matchAllFilterData');
  }

  static set matchAllFilterData(filter: Json | null) {
    LocalStore.setJson('matchAllFilterData', filter ?? {});
  }

  static get basketAllFilterData() {
    return LocalStore.getJson('basketAllFilterData');
  }

  static set basketAllFilterData(filter: Json | null) {
    LocalStore.setJson('basketAllFilterData', filter ?? {});
  }

  static get matchOneLevelKey() {
    return LocalStore.getJson('matchOneLevelKey');
  }

  static set matchOneLevelKey(leagues: Json | null) {
    LocalStore.setJson('matchOneLevelKey', leagues ?? {});
  }

  static get basketOneLevelKey() {
    return LocalStore.getJson('basketOneLevelKey');
  }

  static set basketOneLevelKey(leagues: Json | null) {
    LocalStore.setJson('basketOneLevelKey', leagues ?? {});
  }

  static get expertContact(): Json {
    return LocalStore.getJson('expertContact') ?? {};
  }

  static set expertContact(contact: Json) {
    LocalStore.setJson('expertContact', contact);
  }

  static get appContact() {
    return LocalStore.getJson('appContact');
  }

  static set appContact(contacts: Json | null) {
    LocalStore.setJson('appContact', contacts ?? {});
  }

  static set appLaunch(resources: readonly ResourceEntity[]) {
    LocalStore.setJson('appLaunch', { list: resources.map(resource => resource.toJson()) });
  }

  static set gift4newuser(gift: Json) {
    LocalStore.setJson('gift4newuser', gift);
  }

  /** The newest version whose mark the user has seen on the settings page. */
  static get versionIgnoreSet() {
    return LocalStore.sp.text('versionCheckSet');
  }

  static set versionIgnoreSet(version: string | null) {
    LocalStore.sp.set('versionCheckSet', version ?? '');
  }

  /** The newest version whose mark the user has seen on the tab "我的". */
  static get versionIgnore() {
    return LocalStore.sp.text('versionCheck');
  }

  static set versionIgnore(version: string | null) {
    LocalStore.sp.set('versionCheck', version ?? '');
  }

  /** Whether new versions are downloaded over Wi-Fi; null until the user chooses, which counts as yes. */
  static get autoDownload() {
    return LocalStore.sp.truth('autoDownload');
  }

  static set autoDownload(on: boolean | null) {
    LocalStore.sp.set('autoDownload', on ?? true);
  }

  /** Where the package of a new version lies; the empty text when there is none. */
  static get apkPath() {
    return LocalStore.sp.text('apkPath');
  }

  static set apkPath(path: string | null) {
    LocalStore.sp.set('apkPath', path ?? '');
  }

  /** The version of that package. */
  static get apkVersion() {
    return LocalStore.sp.text('apkVersion');
  }

  static set apkVersion(version: string | null) {
    LocalStore.sp.set('apkVersion', version ?? '');
  }

  /** Whether the user has accepted the privacy terms. */
  static get agreePrivacy() {
    return LocalStore.sp.truth('agreePrivacy') ?? false;
  }

  static set agreePrivacy(agreed: boolean) {
    LocalStore.sp.set('agreePrivacy', agreed);
  }

  /** Whether the permission for notifications has been asked for. */
  static get requestNotification() {
    return LocalStore.sp.truth('requestNotification') ?? false;
  }

  static set requestNotification(_: boolean) {
    LocalStore.sp.set('requestNotification', true);
  }

  /** Whether the user has dealt with the hint that leads to the settings of the alerts. */
  static get notifySetted() {
    return LocalStore.sp.truth('notifySetted') ?? false;
  }

  static set notifySetted(dealt: boolean) {
    LocalStore.sp.set('notifySetted', dealt);
  }

  /** Whether uncaught errors show as toasts; off at every start. */
  static get showErrorToast() {
    return LocalStore.sp.truth('showErrorToast') ?? true;
  }

  static set showErrorToast(on: boolean) {
    LocalStore.sp.set('showErrorToast', on);
  }

  /** The newest 100 uncaught errors, oldest first. */
  static get errorInfo() {
    return (LocalStore.sp.texts('errorInfo') ?? []).flatMap(text => readEach(text, ErrorInfoEntity));
  }

  static setErrorInfo(error: ErrorInfoEntity) {
    const texts = LocalStore.sp.texts('errorInfo') ?? [];
    LocalStore.sp.set('errorInfo', [...texts, JSON.stringify(error.toJson())].slice(-100));
  }

  static deleteErrorInfo() {
    LocalStore.sp.set('errorInfo', []);
  }
}

function readObject(text: string): Json {
  const json = JSON.parse(text);
  if (json instanceof Object && !Array.isArray(json)) return json;
  throw new TypeError('no object');
}

function settingId(text: string) {
  const id = toInt(text);
  if (id === null) throw new TypeError(`${text} is no type id`);
  return id;
}

function settingOf(value: unknown) {
  if (value != null && typeof value !== 'string') throw new TypeError(`${value} is no setting`);
  return value ?? '';
}

/** The record that a stored text holds, or none. */
function readEach<T>(text: string, Type: new (json: unknown) => T): T[] {
  try {
    return [new Type(JSON.parse(text))];
  } catch (error) {
    log('sp utils err', error);
    return [];
  }
}
