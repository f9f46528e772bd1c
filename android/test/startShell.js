import assert from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { rmSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { chromium } from '@playwright/test';
import { preview } from 'vite';
import { helpOldBrowser } from '../../e2e/driver/helpOldBrowser.js';
import { findBrowser } from '../../scripts/browser.js';
import { fetchChromium } from '../../scripts/oldChromium.js';
import { compile, writeApi } from '../make/java.js';
import { out as build, json, pages } from '../make/tools.js';

const out = `${build}/test`;
/** An evening with matches in play. */
const time = '2026-03-05T20:30:00';

const boxes = { boolean: ['Boolean', false], int: ['Integer', 0], long: ['Long', 0], double: ['Double', 0] };

const namesOf = list =>
  list
    .replace(/<.*?>/g, '')
    .split(',')
    .flatMap(item => item.trim().split(' ').at(-1) || []);

/** Gives every method and constructor of `api.java` a body that asks `Fake`. */
function fake(source, type) {
  const ask = (method, self, list) =>
    `com.morvane.app.Fake.call(${[`"${type}.${method}"`, self, ...namesOf(list)].join(', ')})`;
  return source
    .replace('SDK_INT = Integer.parseInt("26")', 'SDK_INT = Integer.parseInt("34")')
    .replace(
      /((?:(?:public|protected|static|final|abstract|native) )+)([\w.<>[\]]+) (\w+)\((.*?)\)( throws [\w, ]+)?;/g,
      (_, words, result, method, list, errors = '') => {
        const self = words.includes('static') ? 'null' : 'this';
        const same = method.startsWith('set') || /^(add|put)/.test(method) ? self : null;
        const [box, none] = boxes[result] ?? [result, same];
        const value = `Object got = ${ask(method, self, list)}; return got == null ? ${none} : (${box}) got;`;
        const body = result === 'void' ? `${ask(method, self, list)};` : value;
        return `${words.replace(/native |abstract |final /g, '')}${result} ${method}(${list})${errors} { ${body} }`;
      },
    )
    .replace(
      /public (\w+)\((.*?)\) \{( super\(.*?\); )?\}/g,
      (_, name, list, above = '') => `public ${name}(${list}) {${above} ${ask('new', 'this', list)}; }`,
    )
    .replace(/abstract /g, '');
}

/** Compiles the shell together with the Android that `Fake.java` plays. */
async function compileShell() {
  rmSync(out, { recursive: true, force: true });
  writeApi(`${out}/api`, fake);
  rmSync(`${out}/api/org/json`, { recursive: true });
  await compile([`${out}/api`, 'android/src', `${build}/gen`, 'android/test'], `${out}/classes`, '-cp', json);
}

/** A phone as the app sees it: its Java runs on this machine, and Chromium is the web view. */
export async function startPhone() {
  await compileShell();
  Object.assign(process.env, { MORVANE_TEST: '1', WS_PORT: '0', TZ: 'Asia/Shanghai' });
  const backend = await preview({ preview: { port: 0 }, build: { outDir: pages }, logLevel: 'error' });
  const address = backend.resolvedUrls.local[0];
  /** Tells the local back end what to do. */
  const command = async (name, wishes) =>
    (await fetch(`${address}test/${name}`, { method: 'POST', body: JSON.stringify(wishes) })).json();
  await command('offer', ['matchesFirst']);
  await command('clock', { time });
  // The old one is only there for x64.
  const executablePath = process.env.CHROMIUM || (process.arch === 'x64' ? await fetchChromium() : findBrowser());
  const browser = await chromium.launch({ executablePath });
  return {
    startApp: async () => ({ address, command, ...(await startApp(address, browser)) }),

    async stop() {
      await browser.close();
      await backend.close();
    },
  };
}

/** Starts the app, with a web view that has written nothing of its own to disk. */
async function startApp(address, browser) {
  const options = [
    `-Dserver=${address.slice(0, -1)}`,
    `-Dpages=${pages}`,
    `-Djava.io.tmpdir=${out}`,
    '-cp',
    `${out}/classes:${json}`,
    'com.morvane.app.Server',
  ];
  const java = spawn('java', options, { stdio: ['pipe', 'pipe', 'inherit'] });
  const ended = once(java, 'exit').then(() => Promise.reject(new Error('The window has not opened')));
  const [port] = await Promise.race([once(java.stdout, 'data'), ended]);
  ended.catch(() => {});
  const tell = (name, body = '') => fetch(`http://127.0.0.1:${Number(port)}/${name}`, { method: 'POST', body });

  const page = await browser.newPage({
    userAgent: 'Chrome MorvanePhone',
    viewport: { width: 375, height: 780 },
    hasTouch: true,
  });
  await helpOldBrowser(page);
  await page.clock.install({ time });
  await page.route('**', async route => {
    const request = route.request();
    const isMain = request.isNavigationRequest() && request.frame() === page.mainFrame();
    const answer = await tell(`${request.method()}${isMain ? '?main' : ''}`, request.url());
    if (answer.status === 404) return route.continue();
    const contentType = answer.headers.get('content-type');
    await route.fulfill({ status: answer.status, contentType, body: Buffer.from(await answer.arrayBuffer()) });
  });
  // As a port does, one after the other: requests on their way together may overtake each other.
  let sent = Promise.resolve();
  await page.exposeFunction('toPhone', text => (sent = sent.then(() => tell('message', text))));

  /** What the window has done on the phone. */
  const done = [];
  /** The questions of the test itself. */
  const questions = new Map();
  const on = {
    connect() {
      done.push('connect');
      return page.evaluate(() => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = ({ data }) => window.toPhone(data);
        window.phonePort = port1;
        dispatchEvent(new MessageEvent('message', { data: 'phone', ports: [port2] }));
      });
    },
    message(text) {
      const { id, value, error } = JSON.parse(text);
      if (id === undefined) done.push(`opened ${value}`);
      if (questions.has(id)) return questions.get(id)(error ?? value);
      return page.evaluate(text => window.phonePort.postMessage(text), text);
    },
    script: script => page.evaluate(script),
    startScript: content => page.addInitScript({ content }),
    call: text => done.push(text),
  };
  let isOver = false;
  const following = (async () => {
    while (!isOver) {
      for (const { type, value } of await (await tell('events')).json()) await on[type](value);
      await wait(20);
    }
  })();

  return {
    page,
    tell,
    done,

    /** Waits until the window has done something on the phone, and gives all that it has done until then. */
    async did(...texts) {
      const missing = () => texts.filter(text => !done.some(call => call.includes(text)));
      for (let i = 0; i < 1200 && missing().length; i++) await wait(50);
      assert.deepEqual(missing(), [], `missing in\n${done.join('\n')}`);
      return done.splice(0);
    },

    /** Calls the bridge as the page does, and gives the value or the error. */
    async ask(name, wish = {}) {
      const id = 1_000_000 + questions.size;
      const answer = new Promise(resolve => questions.set(id, resolve));
      await tell('message', JSON.stringify({ id, name, with: wish }));
      return Promise.race([answer, wait(60_000, `${name} gives no answer`, { ref: false })]);
    },

    /** Ends the app as the system does: at once, and without a word. */
    async kill() {
      // What the page still asks for gets no answer.
      await page.unrouteAll({ behavior: 'ignoreErrors' });
      java.kill('SIGKILL');
      isOver = true;
      await following.catch(() => {});
      await page.close();
    },
  };
}
