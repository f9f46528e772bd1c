import { observable, runInAction } from 'mobx';
import { object } from '../core/record';
import { json, stored } from '../platform/stored';
import { userId } from '../server/LocalStore';

const kept = stored({ drafts: json(object) });

/** What the server is being sent, by its place: offered again meanwhile, it might be sent twice. */
const leaving = observable.map<string, unknown>({}, { deep: false });

/** The writer's own place for it, and that of a guest, whose words go along into the login. */
const placesOf = (about: string, writer = userId()) => [`${writer} ${about}`, ` ${about}`] as const;

/** What users have begun to write, by what it is about. It stays until it has been sent, also when the app ends. */
export const drafts = {
  read(about: string) {
    const texts = kept.drafts;
    const [own, guest] = placesOf(about);
    if (leaving.has(own)) return '';
    return String(texts?.[own] ?? texts?.[guest] ?? '');
  },

  /** The writer's login may have ended meanwhile. */
  write(about: string, text: string, writer?: string) {
    const texts = { ...kept.drafts };
    const places = placesOf(about, writer);
    runInAction(() => leaving.delete(places[0]));
    for (const place of places) delete texts[place];
    if (text.trim()) texts[places[0]] = text;
    kept.drafts = texts;
  },

  /** Forgets what has been written once it has been sent, unless the user has begun anew. Tells whether it has been sent. */
  async send(about: string, send: () => Promise<boolean>) {
    const writer = userId();
    const [place] = placesOf(about);
    runInAction(() => leaving.set(place, send));
    const isSent = await send();
    if (leaving.get(place) !== send) return isSent;
    if (isSent) drafts.write(about, '', writer);
    else runInAction(() => leaving.delete(place));
    return isSent;
  },
};
