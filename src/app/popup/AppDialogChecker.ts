import { compareShallow, reaction } from 'mobx';
import { User } from '../../account/User';
import { container } from '../../core/Container';
import { log } from '../../core/log';
import { oneAtATime } from '../../core/oneAtATime';
import { pages } from '../../core/pages';
import { atMost, wait } from '../../core/wait';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { stored, texts } from '../../platform/stored';
import { followResource } from '../../resources/followResource';
import { PopupAdDialog } from '../../resources/PopupAdDialog';
import type { ResourceEntity } from '../../resources/ResourceEntity';
import { place } from '../navigation/place';

/** How many popups the device remembers. */
const memory = 40;
/** How long the other popups wait for the picture of one. */
const patience = 5000;

/** The newest server popups that have shown, and when. */
const shown = stored({ lbtDialogIds: texts });

/** Shows the server's popups, each on the page that it names and not before its time has come again. */
export class AppDialogChecker {
  /** Whether the user has moved on, or popups have arrived, during a look. */
  static #overtaken = false;

  /** When each popup was shown last: its id, a colon and milliseconds. */
  static get showedLbts() {
    return shown.lbtDialogIds ?? [];
  }

  static set showedLbts(records: readonly string[]) {
    shown.lbtDialogIds = records;
  }

  /** Looks for popups whenever another page or tab comes on show, a dialog closes, or popups arrive. */
  static follow(signal: AbortSignal) {
    const resources = container.find('AppResourceService');
    const news = () => [place.homeRoute, resources.startDialogs, resources.loginDialogs];
    const overtake = () => (AppDialogChecker.#overtaken = true);
    const check = () => void AppDialogChecker.checkShowDialog();
    reaction(news, overtake, { equals: compareShallow, signal });
    reaction(() => [pages.top, ...news()], check, { equals: compareShallow, fireImmediately: true, signal });
  }

  /** Shows the popups that are due, one after the other. */
  static readonly checkShowDialog = oneAtATime(async () => {
    do {
      if (pages.top?.kind === 'dialog') return;
      await wait(500);
      AppDialogChecker.#overtaken = false;
      const { startDialogs, loginDialogs } = container.find('AppResourceService');
      for (const entry of [...startDialogs, ...(User.isLogin ? loginDialogs : [])]) {
        // One that fails keeps nobody else from showing.
        await AppDialogChecker.showIfDue(entry).catch(error => log('check lbt dialog', error));
      }
    } while (AppDialogChecker.#overtaken);
  });

  /** Tells whether the popup was shown. */
  static async showIfDue(entry: ResourceEntity) {
    // What lies over the page comes first: the next look follows when it closes.
    const isHere = () => entry.dialogConfig?.route === place.homeRoute && pages.top?.kind === 'page';
    if (!isHere() || !isDue(entry)) return false;
    const ask = await prepare(entry);
    // The user may have gone on while a picture was loading.
    if (!ask || !isHere()) return false;
    remember(entry);
    if (await ask()) await followResource(entry);
    return true;
  }
}

const recordOf = ({ id }: ResourceEntity) => AppDialogChecker.showedLbts.find(text => text.startsWith(`${id ?? 0}:`));

/** Without a time of its own, a popup shows only once. */
function isDue(entry: ResourceEntity) {
  const record = recordOf(entry);
  if (!record) return true;
  const pause = entry.dialogConfig?.seconds ?? Number.POSITIVE_INFINITY;
  return Date.now() - Number(record.split(':').at(-1)) >= pause * 1000;
}

async function prepare(entry: ResourceEntity) {
  const { imgUrl, dialogConfig } = entry;
  if (imgUrl) {
    const loaded = await atMost(
      patience,
      PopupAdDialog.load(imgUrl).then(() => true),
    );
    return loaded ? () => PopupAdDialog.show(entry) : null;
  }
  const title = dialogConfig?.content;
  return title ? () => ConfirmDialog.alert(title) : null;
}

function remember(entry: ResourceEntity) {
  const records = AppDialogChecker.showedLbts;
  const old = recordOf(entry);
  const record = `${entry.id ?? 0}:${Date.now()}`;
  AppDialogChecker.showedLbts = old
    ? records.map(text => (text === old ? record : text))
    : [...records, record].slice(-memory);
}
