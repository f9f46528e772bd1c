import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import type { RandomUser } from './RandomUser.ts';

/** Looks at the app after a step, now and then closely, and tells what is wrong with it. */
export async function findFault(user: RandomUser, step: number) {
  const { app } = user;
  const { page } = app;
  const errors = app.unexpectedErrors;
  if (errors.length) return errors.join('\n');
  if (user.isAway) return undefined;
  if (step % 6 === 0) {
    const answer = Promise.race([page.evaluate(openDialogs).catch(() => []), wait(10_000, null)]);
    const dialogs = await answer;
    if (!dialogs) return 'the page hangs';
    if (new Set(dialogs).size < dialogs.length) return `the same dialog twice: ${dialogs}`;
    if (await staysBlank(user)) return 'the screen is blank';
    const stranger = await user.findStranger();
    // What is on its way may still be taken away.
    if (stranger) await wait(3000);
    if (stranger && stranger === (await user.findStranger())) return `${stranger} has had the phone before`;
  }
  if (step % 100 === 0 && !(await user.goHome())) return 'the bottom tabs are out of reach';
  return undefined;
}

/** Runs in the page. */
const openDialogs = () =>
  Array.from(document.querySelectorAll<HTMLElement>('[role=dialog], [role=alertdialog]'), dialog =>
    dialog.checkVisibility() && !dialog.closest('[data-phase=leaving]') ? dialog.ariaLabel || dialog.textContent : '',
  ).filter(Boolean);

async function staysBlank(user: RandomUser) {
  for (let look = 0; look < 5; look++) {
    if (user.isAway || !(await isBlank(user.app.page))) return false;
    await wait(1000);
  }
  return true;
}

/** Whether the whole window has one colour. */
async function isBlank(page: Page) {
  const session = await page.context().newCDPSession(page);
  const clip = { x: 0, y: 0, ...page.viewportSize()!, scale: 0.25 };
  const { data } = await session.send('Page.captureScreenshot', { clip });
  await session.detach();
  const { channels } = await sharp(Buffer.from(data, 'base64')).stats();
  return channels.every(({ min, max }) => max - min <= 8);
}
