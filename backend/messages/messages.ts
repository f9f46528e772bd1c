import type { Answers } from '../world/Call.ts';

/** Whoever has long been here has let many letters pile up; everybody else has got one, the welcome. */
const piled = 104;

export const messages: Answers = {
  '/info/info-user-letter-do/readCount': (_, { me }) => (me.phone.endsWith('88') ? piled : 1),

  /** What others have said about the posts of the user. */
  '/info/info-user-interaction-do/readCount': (_, { me, now, world }) =>
    world.posts.of(me).reduce((sum, post) => sum + world.comments.on(post, now).length, 0),
};
