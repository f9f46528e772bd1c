import { integer, record, text, truth } from '../core/record';

/** The newest version of the app; `force` is above 0 when we must have it. */
export class AppVersionEntity extends record({
  apkUrl: text,
  force: integer,
  latestVersion: text,
  /** 1 when it is to be offered. */
  needUpdate: integer,
  /** HTML. */
  updateDesc: text,
  version: text,
  ignore: truth,
}) {
  get isNew() {
    return (this.needUpdate ?? 0) >= 1;
  }
}
