import { record, text } from '../../core/record';

/** A notice over the banner, and the jump of a tap on it. */
export class KingNoticeEntity extends record({ msg: text, path: text }) {}
