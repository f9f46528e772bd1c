import { pages } from '../core/pages';
import { record, text, truth } from '../core/record';

/** What the page for web addresses is opened with. */
export class WebViewArgs extends record({
  /** Goes with the address but is not shown. */
  title: text,
  /** May hold the placeholders "UserId" and "Token", which are filled for our own hosts only. */
  url: text,
  /** Whether a long press on the page does nothing. */
  longpress: truth,
  /** Whether a page of others has brought the address, which then learns nothing of the user. */
  foreign: truth,
}) {}

/** Shows a web address inside the app. */
export const openWeb = (url: string, { longpress = false, foreign = false } = {}) =>
  void pages.push('/webview', { args: new WebViewArgs({ title: '', url, longpress, foreign }) });
