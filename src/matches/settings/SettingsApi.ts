import type { How } from '../../core/Load';
import { rowsOf, savedRowsOf } from '../../core/readRows';
import { ask, done } from '../../server/ask';
import { LocalStore } from '../../server/LocalStore';
import { OddsCompanyEntity } from './OddsCompanyEntity';
import { UserConfigEntity } from './UserConfigEntity';

/** The user's settings, as the server keeps them. */
export const SettingsApi = {
  /** The settings of these types; all of them for an empty list. */
  getConfigList: (typeList: readonly number[], how: How) =>
    ask(
      '/user/usr-do/configList',
      savedRowsOf(UserConfigEntity),
      { typeList, userId: LocalStore.loginAuth?.userId ?? null },
      how,
    ),

  setConfigList(rows: readonly UserConfigEntity[], userId: string, userType: number, how: How) {
    const list = rows.map(({ config, type, typeName }) => ({ config, type, typeName }));
    return ask('/user/usr-do/configUpdate', done, { list, userId, userType }, how);
  },

  getOddsCompany: (how: How) => ask('/odds/app-odds-do/oddsCompany', rowsOf(OddsCompanyEntity), undefined, how),
};
