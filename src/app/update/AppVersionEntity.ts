import { integer, record, text, truth } from '../../core/record';

/** The newest version of the app; `needUpdate` is 1 when it is newer than ours, `force` above 0 when we must have it. */
export class AppVersionEntity extends record({
  apkUrl: text,
  force: integer,
  latestVersion: text,
  needUpdate: integer,
  /** HTML. */
  updateDesc: text,
  version: text,
  ignore: truth,
}) {}
