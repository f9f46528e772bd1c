import { text } from '../core/record';
import { stored } from '../platform/stored';
import { newestVersion } from '../resources/newestVersion';

/** The settings point out a new version by themselves, and remember that under another name. */
const seen = stored({ versionCheck: text });

/** Whether there is a version of the app that the tab has to point out. */
export const seenVersion = {
  get isNew() {
    const newest = newestVersion.value;
    return !!newest?.isNew && newest.latestVersion !== seen.versionCheck;
  },

  markSeen() {
    if (seenVersion.isNew) seen.versionCheck = newestVersion.value!.latestVersion;
  },
};
