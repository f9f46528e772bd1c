import { when } from 'mobx';
import type { Page } from '../core/Page';
import { pages } from '../core/pages';
import { overlay, ToastUtils } from '../core/ToastUtils';
import { rememberUser } from '../server/rememberUser';

interface Payment {
  /** The page that it began on. */
  page: Page | undefined;
  leaving: AbortController;
  over: Promise<unknown>;
}

let latest: Payment | undefined;

/** Shows that somebody waits for it, and leaves time to read what it has told the user. */
async function isOver({ over }: Payment) {
  const closeLoading = ToastUtils.loading();
  await over.catch(() => {});
  closeLoading();
  await when(() => !overlay.item);
}

/**
 * Only one payment runs at a time, whatever is paid for, and a second tap does nothing. But a payment that the user has left
 * for another page gives way to one there: its signal aborts, and ends all that it still waits for.
 */
export async function payAlone<T>(pay: (signal: AbortSignal) => Promise<T>) {
  const { topPage: page } = pages;
  const before = latest;
  if (before && before.page === page) return undefined;

  before?.leaving.abort();
  const isSameUser = rememberUser();
  const leaving = new AbortController();
  const run = async () => {
    if (before) await isOver(before);
    return leaving.signal.aborted || page?.closed || !isSameUser() ? undefined : pay(leaving.signal);
  };
  const payment: Payment = { page, leaving, over: run() };
  latest = payment;
  try {
    return (await payment.over) as T | undefined;
  } finally {
    if (latest === payment) latest = undefined;
  }
}
