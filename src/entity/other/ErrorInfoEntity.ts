import { record, text } from '../../core/record';

/** An uncaught error of the test channel. */
export class ErrorInfoEntity extends record({ time: text, stack: text, exception: text, path: text }) {}
