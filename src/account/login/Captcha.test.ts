import { expect, test } from 'vitest';
import { captchasOf } from '../../../backend/account/Captchas';
import { answerInProcess } from '../../../backend/inProcess';
import { overlay } from '../../core/ToastUtils';
import { Captcha } from './Captcha';

const path = '/resource/app-do/kaptchaValidate';

test.each([
  ['wrong', {}, 'x', [true, null]],
  ['right, but gets no reply', { status: 502 }, undefined, [false, '网络异常，请稍后再试']],
])('after a code that is %s there is another picture, whose code is accepted', async (_, trouble, typed, told) => {
  const backend = answerInProcess();
  const captcha = new Captcha(new AbortController().signal);
  const read = () => captchasOf(backend.world).text(captcha.key)!;
  const { key } = captcha;
  backend.trouble.next(path, trouble);
  captcha.enter(typed ?? read());
  expect(await captcha.checkCode()).toBe(false);
  expect([captcha.key === key, captcha.code]).toEqual([false, '']);
  expect([captcha.showError, overlay.item?.text ?? null]).toEqual(told);
  captcha.enter(read());
  expect(await captcha.checkCode()).toBe(true);
});
