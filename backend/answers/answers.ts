import { basketball } from './basketball.ts';
import type { Answers } from './Call.ts';
import { football } from './football.ts';
import { login } from './login.ts';
import { news } from './news.ts';
import { versions } from './offers.ts';
import { people } from './people.ts';
import { resources } from './resources.ts';
import { settings } from './settings.ts';
import { uploads } from './uploads.ts';
import { user } from './user.ts';

/** All that the back end answers, by API path. */
export const answers: Answers = {
  ...basketball,
  ...football,
  ...login,
  ...news,
  ...people,
  ...resources,
  ...settings,
  ...uploads,
  ...user,
  ...versions,
};
