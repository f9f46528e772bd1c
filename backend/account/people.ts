import { type Answers, type Params, Refusal } from '../world/Call.ts';

/** A person is named by the id of a user, of an expert, or both. */
function personIds(params: Params) {
  const ids = [params.textOrNull('userId'), params.textOrNull('expertId')].flatMap(id => id || []);
  if (!ids.length) throw new Refusal(400, '参数错误：userId');
  return ids;
}

export const people: Answers = {
  '/user/app-user-focus/bind'(params, { me }) {
    for (const id of personIds(params)) me.people.add(id);
    return true;
  },

  '/user/app-user-focus/unbind'(params, { me }) {
    for (const id of personIds(params)) me.people.delete(id);
    return true;
  },
};
