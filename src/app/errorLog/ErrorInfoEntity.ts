import { record, text } from '../../core/record';

/** An uncaught error of the test channel. */
export class ErrorInfoEntity extends record({
  time: text,
  stack: text,
  exception: text,
  /** The route on which it happened. */
  path: text,
}) {
  /** The text for a report. */
  override toString() {
    return `路径：${this.path}\n异常：${this.exception}\n堆栈：${this.stack}\n时间：${this.time}`;
  }
}
