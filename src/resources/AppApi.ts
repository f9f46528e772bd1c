import { AppVersionEntity } from '../app/update/AppVersionEntity';
import { Utils } from '../kit/Utils';
import { OddsCompanyEntity } from '../match/settings/OddsCompanyEntity';
import { UserConfigEntity } from '../match/settings/UserConfigEntity';
import { ApiClient, type PostOptions } from '../server/ApiClient';
import { CommonHeader } from '../server/CommonHeader';
import { LocalStore } from '../server/LocalStore';
import { ResourceEntity } from './ResourceEntity';

/** The server's configuration of the app, and the user's settings. */
export class AppApi {
  static async getAppList(key: string, options: Pick<PostOptions, 'receiveTimeout'> = {}) {
    const reply = await ApiClient.post('/resource/app-do/list', { params: { id: key }, ...options });
    return reply.list(ResourceEntity);
  }

  /** The settings of these types; all of them for an empty list. */
  static async getConfigList(typeList: readonly number[]) {
    const params = { typeList, userId: LocalStore.loginAuth?.userId ?? null };
    const reply = await ApiClient.post('/user/usr-do/configList', { params });
    return reply.list(UserConfigEntity);
  }

  /** Gives the reply's code, whatever it is. */
  static async setConfigList(rows: readonly UserConfigEntity[], userId: string, userType: number) {
    const list = rows.map(({ config, type, typeName }) => ({ config, type, typeName }));
    const reply = await ApiClient.post('/user/usr-do/configUpdate', { params: { list, userId, userType } });
    return reply.code;
  }

  static async getOddsCompany() {
    const reply = await ApiClient.post('/odds/app-odds-do/oddsCompany');
    return reply.list(OddsCompanyEntity);
  }

  /** What there is to know of the newest version; null when that fails. The reply's code doesn't matter. */
  static checkUpdate(version: string) {
    return Utils.tryOrNullf(async () => {
      const params = { appId: 'mrv-an', channelId: CommonHeader.toJson().channel, version };
      const reply = await ApiClient.post('/resource/app-do/version', { params });
      return AppVersionEntity.fromJson(reply.d);
    });
  }
}
