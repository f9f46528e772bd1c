import { expect, test, vi } from 'vitest';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';
import { captchasOf } from './Captchas.ts';

const phone = '13800138000';
const minute = 60_000;

function start() {
  let now = Date.now();
  const sendSms = vi.fn();
  const backend = new Backend({ now: () => now, sendSms });
  return {
    backend,
    wait: (time: number) => (now += time),
    send: (purpose = 1, to = phone) => call(backend, '/resource/rse-sms-do/sendCode', { code: purpose, phone: to }),
    lastCode: () => /\d{6}/.exec(sendSms.mock.lastCall?.[1])![0],
    logIn: (smsCode: string) => call(backend, '/user/usr-do/login', { phone, smsCode, accessCode: '', tokenCode: '' }),
  };
}

const wrong = (code: string) => (code === '000000' ? '111111' : '000000');

test('a phone logs in once with each code, and its first login says so', async () => {
  const { backend, wait, send, lastCode, logIn } = start();
  await send();
  const code = lastCode();
  expect(await logIn(wrong(code))).toMatchObject({ c: 500, t: '验证码错误' });
  const { d } = await logIn(code);
  expect(d).toMatchObject({ phone, first: true });
  expect(await call(backend, '/user/usr-do/userInfo', { id: '' }, d.token)).toMatchObject({ d: { phone } });
  expect(await logIn(code)).toMatchObject({ c: 500 });

  wait(minute);
  await send();
  expect(await logIn(lastCode())).toMatchObject({ d: { userId: d.userId, first: false } });
});

test('a code ends after five minutes, after five guesses and with the next one', async () => {
  const { wait, send, lastCode, logIn } = start();
  await send();
  const first = lastCode();
  wait(5 * minute + 1);
  expect(await logIn(first)).toMatchObject({ t: expect.stringContaining('失效') });

  await send();
  for (let guess = 0; guess < 5; guess++) await logIn(wrong(lastCode()));
  expect(await logIn(lastCode())).toMatchObject({ c: 500 });

  wait(minute);
  await send(2);
  expect(await logIn(lastCode())).toMatchObject({ c: 500 });
});

test('sends a phone one code a minute and ten a day', async () => {
  const { wait, send } = start();
  expect(await send(1, '12800138000')).toMatchObject({ c: 500 });
  for (let count = 0; count < 10; count++) {
    expect(await send()).toMatchObject({ c: 200 });
    expect(await send()).toMatchObject({ c: 500, t: expect.stringContaining('频繁') });
    wait(minute);
  }
  expect(await send()).toMatchObject({ c: 500 });
  expect(await send(1, '13900139000')).toMatchObject({ c: 200 });
  wait(24 * 60 * minute);
  expect(await send()).toMatchObject({ c: 200 });
});

test('a captcha is accepted once, in small letters too', async () => {
  const { backend } = start();
  const key = 'k'.repeat(20);
  const validate = (code: string) => call(backend, '/resource/app-do/kaptchaValidate', { key, code });
  expect(await validate('')).toMatchObject({ c: 500 });
  const text = captchasOf(backend.world).text(key)!;
  expect(await validate(text.toLowerCase())).toMatchObject({ c: 200 });
  expect(await validate(text)).toMatchObject({ c: 500 });
  captchasOf(backend.world).text(key);
  await validate('?');
  expect(await validate(text)).toMatchObject({ c: 500 });
});

test('a user of a social app binds a phone and logs in with it from then on', async () => {
  const { backend, wait, send, lastCode } = start();
  const logIn = () => call(backend, '/user/app-auth/authLogin', { wxCode: null, qqOpenid: 'fan', wbUid: null });
  const bind = (userId: string, smsCode: string) =>
    call(backend, '/user/usr-do/bindPhone', { phone, smsCode, userId, tokenCode: '' });

  const unbound = (await logIn()).d;
  expect(unbound.phone).toMatch(/^2\d{10}$/);
  await send(2);
  expect(await bind('', lastCode())).toMatchObject({ c: 500 });
  const bound = (await bind(unbound.userId, lastCode())).d;
  expect(bound).toMatchObject({ phone, token: expect.any(String) });
  wait(minute);
  expect((await logIn()).d).toMatchObject({ phone, userId: bound.userId });
});
