import { text, truth } from '../../core/record';
import { stored } from '../../platform/stored';

export const updates = stored({
  /** Whether new versions are downloaded over Wi-Fi; null until the user chooses, which counts as yes. */
  autoDownload: truth,
  /** Where the package of a new version lies. */
  apkPath: text,
  /** The version of that package. */
  apkVersion: text,
  /** The new version that the settings need not point out any more. */
  versionCheckSet: text,
});
