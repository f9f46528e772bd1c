import { observable, runInAction } from 'mobx';
import { object } from '../../core/record';
import { json, stored } from '../../platform/stored';
import { userId } from '../../server/LocalStore';

const kept = stored({ commentDrafts: json(object) });

/** What the server is being sent: offered again meanwhile, it might be sent twice. */
const leaving = observable.set<string>();

/** The user's own place for it, and that of a guest, whose words go along into the login. */
const placesOf = (about: string) => [`${userId()} ${about}`, ` ${about}`] as const;

/** What users have begun to write, by what it is about. It stays until it has been sent, also when the app ends. */
export const drafts = {
  read(about: string) {
    if (leaving.has(about)) return '';
    const texts = kept.commentDrafts;
    const [own, guest] = placesOf(about);
    return String(texts?.[own] ?? texts?.[guest] ?? '');
  },

  write(about: string, text: string) {
    runInAction(() => leaving.delete(about));
    const texts = { ...kept.commentDrafts };
    const places = placesOf(about);
    for (const place of places) delete texts[place];
    if (text.trim()) texts[places[0]] = text;
    kept.commentDrafts = texts;
  },

  /** Forgets what has been written once it has been sent, unless the user has begun anew. Whether it has. */
  async send(about: string, send: () => Promise<boolean>) {
    runInAction(() => leaving.add(about));
    const isSent = await send();
    if (isSent && leaving.has(about)) drafts.write(about, '');
    runInAction(() => leaving.delete(about));
    return isSent;
  },
};
