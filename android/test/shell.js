import assert from 'node:assert/strict';
import { startShell } from './startShell.js';

/** Plays what a phone does with the package, with its own Java. */
export async function testShell() {
  const shell = await startShell();
  const { address, page, tell, did, done } = shell;
  try {
    await page.goto(address);
    const agree = page.getByText('同意并继续');
    await agree.waitFor();
    assert(!done.some(call => call.includes('Settings.getString')), 'The id of the phone is read before the consent');
    await agree.tap();
    await did('requestPermissions[[android.permission.POST_NOTIFICATIONS]');
    await tell('deny');
    await did('createNotificationChannel');
    await page.getByText('进行中').first().waitFor();

    await opensNotification(shell);
    await turnsForVideo(shell);

    await tell('back');
    await page.getByText('进行中').first().waitFor();
    await tell('back');
    await page.getByText('再按一次退出Morvane').waitFor();
    await tell('back');
    await did('finishAndRemoveTask');
  } finally {
    await shell.stop();
  }
}

/** A notification of the back end becomes one of the phone, and the tap on it opens its match. */
async function opensNotification({ address, page, tell, did }) {
  const command = (name, body) => fetch(`${address}test/${name}`, { method: 'POST', body: JSON.stringify(body) });
  const id = await (await command('match', { status: '4', liveLogos: true })).json();
  await command('notify', { title: '进球', body: '1:0', path: '/soccer/detail', arguments: String(id) });
  await did('NotificationManager.notify');
  await tell('tap');
  await page.getByText('切换直播源').first().waitFor();
  await did('Window.addFlags[128]');
}

/** The video fills the screen until the back key is pressed. */
async function turnsForVideo({ page, tell, did }) {
  const full = page.getByRole('button', { name: '全屏' });
  while (
    !(await full.tap({ timeout: 500 }).then(
      () => true,
      () => false,
    ))
  ) {
    await page.locator('video').tap({ force: true });
  }
  await did('setRequestedOrientation[6]');
  await tell('back');
  await did('setRequestedOrientation[1]');
}
