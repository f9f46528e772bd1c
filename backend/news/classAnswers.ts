import type { Account } from '../account/Accounts.ts';
import type { Answers, Call } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import { channels } from './channels.ts';

/** The classes of those who have chosen none. */
const common = channels.filter(({ isCommon }) => isCommon).map(({ key }) => key);

/** The keys of the classes that a user has chosen, in their order. */
export const classChoiceOf = kept((_: Account) => ({ keys: common }));

/** The classes that the user has chosen; the fixed ones always come first. */
function classesOf(call: Call) {
  const chosen = call.user ? classChoiceOf(call.user).keys : common;
  const optional = chosen.flatMap(key => channels.find(channel => channel.key === key && !channel.fixed) ?? []);
  return [...channels.filter(({ fixed }) => fixed), ...optional];
}

/** The news classes, and the user's choice of them. */
export const classAnswers: Answers = {
  '/resource/app-do/classList'(params, call) {
    const isAll = params.truth('all');
    return (isAll ? channels : classesOf(call)).map(({ key, name, fixed }, i) => ({
      id: key,
      name,
      status: 1,
      categoryId: params.integer('categoryId'),
      createTime: writeTime(0),
      sort: i + 1,
      fixed: fixed ? 1 : 0,
    }));
  },

  '/resource/app-do/classListUpdate'(params, { me }) {
    classChoiceOf(me).keys = [...new Set(params.texts('classIds'))];
    return true;
  },
};
