import type { Answers } from '../world/Call.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';

/** One setting of a user or device, as it was stored. */
interface Setting {
  config: string;
  type: number;
  typeName: string;
  time: number;
}

/** By owner, then by type. */
export const settingsOf = kept((_: World) => new Map<string, Map<number, Setting>>());

const ofUser = 0;

export const settings: Answers = {
  '/user/usr-do/configList'(params, { me, world }) {
    const types = params.integers('typeList');
    const rows = [...(settingsOf(world).get(me.id)?.values() ?? [])];
    return rows
      .filter(({ type }) => !types.length || types.includes(type))
      .map(row => ({ ...row, id: row.type + 1, userId: me.id }));
  },

  /** Changes belong to the logged-in user, or to the device that sends its own id. */
  '/user/usr-do/configUpdate'(params, call) {
    const owner = params.integer('userType') === ofUser ? call.me.id : `device ${params.text('userId')}`;
    const rows = params.list('list').map(row => ({
      config: row.text('config'),
      type: row.integer('type'),
      typeName: row.text('typeName'),
      time: call.now,
    }));
    const stored = settingsOf(call.world).get(owner) ?? new Map();
    for (const row of rows) stored.set(row.type, row);
    settingsOf(call.world).set(owner, stored);
    return true;
  },
};
