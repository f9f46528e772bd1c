import type { Answers } from '../world/Call.ts';

const ofUser = 0;

export const settings: Answers = {
  '/user/usr-do/configList'(params, { me, world }) {
    const types = params.integers('typeList');
    const rows = [...(world.settings.get(me.id)?.values() ?? [])];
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
    const stored = call.world.settings.get(owner) ?? new Map();
    for (const row of rows) stored.set(row.type, row);
    call.world.settings.set(owner, stored);
    return true;
  },
};
