import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { startPhone } from './startShell.js';

/** Plays what a phone and its user do with the app, and what strangers might try. */
export async function testShell() {
  const phone = await startPhone();
  let shell = await phone.startApp();
  try {
    await starts(shell);
    await keeps(shell);
    await shell.kill();
    shell = await phone.startApp();
    await findsKept(shell);
    await keepsOut(shell);
    await installs(shell);
    await savesPictures(shell);
    await asksForPermissions(shell);
    await missesCamera(shell);
    await tellsBrightness(shell);
    await hearsWebPage(shell);
    await silencesServer(shell);
    await opensNotification(shell);
    await followsHeader(shell);
    await turnsForVideo(shell);
    await goesBack(shell);
  } catch (error) {
    await shell.page.screenshot({ path: 'android/build/test/failure.png' });
    throw error;
  } finally {
    await shell.kill();
    await phone.stop();
  }
}

// What the system knows of the bars: whether they show, over something light or dark.
const bars = {
  hidden: 'setSystemUiVisibility[13846]',
  light: 'setSystemUiVisibility[9744]',
  dark: 'setSystemUiVisibility[1552]',
};

/** Nothing of the phone is read before the user has agreed, and who refuses notifications gets in as well. */
async function starts({ address, page, tell, done, did }) {
  await page.goto(address);
  const agree = page.getByText('同意并继续');
  await agree.waitFor();
  assert(!done.some(call => call.includes('Settings.getString')), 'The id of the phone is read before the consent');
  await did(
    'NotificationManager.cancel[-1]',
    'setRequestedOrientation[1]',
    bars.hidden,
    'setAllowFileAccess[false]',
    'setAllowContentAccess[false]',
    'connect',
  );
  await agree.tap();
  await did('requestPermissions[[android.permission.POST_NOTIFICATIONS]', 'Settings.getString');
  await tell('deny');
  await did('createNotificationChannel', bars.light);
  await page.getByText('进行中').first().waitFor();

  await tell('keyboard', '900');
  await did('setPadding[0, 0, 0, 900]');
}

const order = { name: 'morvane.unsettledOrders', text: '["预测"]' };
const draft = { name: 'morvane.drafts', text: '"{}"' };

/** The system may end the app as soon as this is over. */
async function keeps({ ask }) {
  for (const value of [{ ...order, text: '[]' }, draft, { name: draft.name }, order]) {
    assert.equal(await ask('keep', value), null);
  }
}

/** Nothing is lost but what has been forgotten, and who has agreed is not asked again. */
async function findsKept({ address, page, ask }) {
  await page.goto(address);
  await page.getByText('进行中').first().waitFor();
  const kept = await ask('kept');
  assert.equal(kept[order.name], order.text);
  assert(!(draft.name in kept));
}

/** No page of others gets the window, the bridge or a file, and no other app opens a page. */
async function keepsOut({ address, tell, did }) {
  const open = async (address, isMain = true) => (await tell(`open${isMain ? '?main' : ''}`, address)).text();
  assert.equal(await open('https://www.example.com/'), 'true');
  await did('BROWSABLE], Intent.new=[https://www.example.com/]');
  assert.equal(await open('https://www.example.com/', false), 'false');
  assert.equal(await open(`${address}other`), 'true');
  await did('startActivity');
  assert.equal((await tell('POST?main', 'https://www.example.com/')).status, 204);
  await tell('download?touched', 'https://www.example.com/x.pdf');
  await did('startActivity');
  await tell('window?touched', 'https://www.example.com/help');
  await did('Intent.new=[https://www.example.com/help]', 'WebView.destroy');

  await open('file:///data/data/com.morvane.app/shared_prefs/a.xml');
  await open('content://com.morvane.app.files/photo.jpg', false);
  await tell('GET', `${address}phone`);
  await tell('download', 'https://www.example.com/x.apk');
  await tell('window', 'https://www.example.com/ad');
  const exported = /<activity[^>]* android:name="(.*?)"[^>]* android:exported="true"/g;
  const doors = [...readFileSync('android/AndroidManifest.xml', 'utf8').matchAll(exported)];
  assert(doors.length, 'The launcher finds nothing to open');
  for (const [, name] of doors) await tell(`start?${name}`);
  await tell('keyboard', '0');
  const calls = await did('setPadding[0, 0, 0, 0]');
  assert(!calls.some(call => /startActivity|connect|opened/.test(call)), calls.join('\n'));
}

/** A new version must be whole, and bear the id and the key of the app. */
async function installs({ ask, did }) {
  const download = path => ask('download', { url: `https://example.com/${path}`, notify: true });
  for (const [path, problem] of [
    ['com.morvane.app?', /broke off/],
    ['com.morvane.app_forged', /No version of this app/],
    ['com.example.app', /No version of this app/],
    ['broken', /No version of this app/],
  ]) {
    assert.match(await download(path), problem);
    await did('NotificationManager.cancel');
  }
  assert.match(await ask('download', { url: 'http://localhost/com.morvane.app', notify: false }), /Exception/);

  const path = await download('com.morvane.app');
  assert.equal(await ask('install', { path }), null);
  await did('startActivity[{Intent.addFlags=[1], Intent.new=[android.intent.action.VIEW]');
  assert.equal(await ask('remove', { path: `../../../${path}` }), true);
  assert.match(await ask('install', { path }), /Exception/);
}

/** Only what has been saved counts, and nothing is left of the rest. */
async function savesPictures({ ask, did }) {
  const loaded = { type: 'image/png', base64: btoa('goal.png') };
  assert.deepEqual(await ask('loadPicture', { url: 'https://example.com/goal.png' }), loaded);
  assert.match(await ask('loadPicture', { url: 'https://example.com/page' }), /No picture/);
  const picture = { type: 'image/png', base64: btoa('picture') };
  assert.equal(await ask('savePicture', { name: 'one', ...picture }), null);
  await did('saved picture');
  assert.match(await ask('savePicture', { name: 'full', ...picture }), /No room/);
  await did('ContentResolver.delete[content://album/full');
}

/** Each question is answered, even when the next one comes too early. */
async function asksForPermissions({ ask, did, tell }) {
  const first = ask('permit', { permission: 'notifications' });
  await did('POST_NOTIFICATIONS');
  const second = ask('permit', { permission: 'notifications' });
  assert.equal(await first, 'denied');
  await tell('deny');
  assert.equal(await second, 'permanentlyDenied');
  assert.equal(await ask('permit', { permission: 'album' }), 'granted');
}

/** A page that wants a photo gets none where nobody may take any, and the app goes on. */
async function missesCamera({ tell, did }) {
  await tell('photograph');
  await did('photograph null');
}

/** Phones count it in steps of their own. */
async function tellsBrightness({ ask }) {
  await ask('setBrightness', { level: -1 });
  assert.equal((await ask('getLevels')).brightness, 0.25);
}

/** Web pages send their jumps by a name that they all know. */
async function hearsWebPage({ address, command, page, tell, did }) {
  const notice = { title: '系统通知', body: '', path: `${address}html/privacyPolicy.html` };
  await command('notify', notice);
  await did('NotificationManager.notify');
  await tell('tap');
  const text = page.frameLocator('iframe').getByRole('heading', { name: '隐私政策' });
  await text.evaluate(() => window.WEB_VTL.postMessage('{"path":"/my/contact"}'));
  await page.getByText('客服中心').waitFor();
  await tell('back');
  await text.waitFor();
  await tell('back');
  await page.getByText('进行中').first().waitFor();
}

/** A page of others may lead to whatever the server shows, which has the origin of the app: no script runs there. */
async function silencesServer({ address, page }) {
  const hasRun = await page.evaluate(async address => {
    const frame = document.createElement('iframe');
    frame.src = address;
    const loaded = new Promise(resolve => frame.addEventListener('load', resolve));
    document.body.append(frame);
    await loaded;
    const script = frame.contentDocument.createElement('script');
    script.text = 'parent.hasRun = true';
    frame.contentDocument.documentElement.append(script);
    frame.remove();
    return window.hasRun === true;
  }, `${address}html/privacyPolicy.html`);
  assert.equal(hasRun, false);
}

/** A notification of the back end becomes one of the phone, and the tap on it opens its match. */
async function opensNotification({ command, page, tell, did }) {
  const id = await command('match', { status: '4', liveLogos: true });
  await command('notify', { title: '进球', body: '1:0', path: '/soccer/detail', arguments: String(id) });
  await did('NotificationManager.notify');
  await tell('tap');
  await page.getByText('切换直播源').first().waitFor();
  await did('Window.addFlags[128]', bars.dark);
}

/** The phone's clock stays light on a dark header that a sheet only dims, and is dark on the notice of a lost connection. */
async function followsHeader({ page, tell, did }) {
  await page.getByText('切换直播源').first().tap();
  await page.getByText('请选择直播来源').waitFor();
  // Longer than the app takes to look at the header.
  await page.waitForTimeout(800);
  assert(!(await did()).some(call => call.includes(bars.light)), 'A sheet has made the clock dark');
  await tell('back');
  await page.context().setOffline(true);
  await did(bars.light);
  await page.context().setOffline(false);
  await did(bars.dark);
}

/** The video fills the screen until the back key is pressed, with black around the hole for the camera. */
async function turnsForVideo({ page, tell, ask, did }) {
  // The controls hide by themselves, perhaps before a finger reaches them.
  await page.getByRole('button', { name: '全屏', exact: true, includeHidden: true }).dispatchEvent('click');
  await did('setRequestedOrientation[6]', 'setBackgroundColor[-16777216]');
  await tell('back');
  await did('setRequestedOrientation[1]', 'setBackgroundColor[-1]', bars.dark);

  // So does an upright one.
  await ask('showBars', { shown: false });
  await ask('turn', { landscape: false });
  await did('setBackgroundColor[-16777216]');
  await ask('showBars', { shown: true });
  await ask('turn', { landscape: false });
}

/** The back key closes one page after the other, and ends the app when the user insists. */
async function goesBack({ page, tell, did }) {
  await tell('back');
  await page.getByText('进行中').first().waitFor();
  await did('Window.clearFlags[128]', bars.light);
  // However long this takes, the second press comes in time.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await tell('back');
  await page.getByText('再按一次退出Morvane').waitFor();
  await tell('back');
  await did('finishAndRemoveTask');
}
