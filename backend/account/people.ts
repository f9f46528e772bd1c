import { expertsOf } from '../experts/Experts.ts';
import { findUser } from '../news/people.ts';
import { type Answers, type Call, type Params, Refusal } from '../world/Call.ts';
import { paged } from '../world/paging.ts';

/** A person is named by the id of a user, of an expert, or both. An expert is known under both from then on. */
function personIds(params: Params, { world }: Call) {
  const ids = [params.textOrNull('userId'), params.textOrNull('expertId')].flatMap(id => id || []);
  if (!ids.length) throw new Refusal(400, '参数错误：userId');
  return ids.flatMap(id => {
    const expert = expertsOf(world).find(id);
    return expert ? [expert.userId, expert.expertId] : id;
  });
}

/** Whom a user follows, the latest first. */
function followedPeople({ me, world }: Call) {
  const people = [...me.people].reverse().flatMap(id => expertsOf(world).find(id) ?? findUser(id, world) ?? []);
  return [...new Map(people.map(person => [person.userId, person])).values()];
}

export const people: Answers = {
  '/user/app-user-focus/bind'(params, call) {
    for (const id of personIds(params, call)) call.me.people.add(id);
    return true;
  },

  '/user/app-user-focus/unbind'(params, call) {
    for (const id of personIds(params, call)) call.me.people.delete(id);
    return true;
  },

  '/user/app-user-focus/my': (params, call) =>
    paged(params, followedPeople(call), person => ({
      userId: person.userId,
      expertId: 'expertId' in person ? person.expertId : null,
      userLogo: person.logo,
      userName: person.name,
      isFocus: 1,
    })),
};
