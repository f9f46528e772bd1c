import { beforeEach, expect, test, vi } from 'vitest';
import { smsCodesOf } from '../../../backend/account/SmsCodes';
import { answerInProcess } from '../../../backend/inProcess';
import { loads } from '../../core/Load';
import { overlay } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { User } from '../User';
import { UserApi } from '../UserApi';
import { SecurityApi } from './SecurityApi';
import { VerifyController } from './VerifyController';

const phone = '13800138000';
const profile = '/user/usr-do/userInfo';

let backend: ReturnType<typeof answerInProcess>;

function logIn(number: string) {
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(number));
}

beforeEach(() => {
  backend = answerInProcess();
  // No two tests share a user, though their worlds count them alike.
  loads.user = () => LocalStore.loginAuth?.token;
  logIn(phone);
});

test('who is verified sees it although the profile does not come, and nobody else does', async () => {
  const alert = vi.spyOn(ConfirmDialog, 'alert').mockResolvedValue(true);
  const controller = new VerifyController();
  await controller.sendSms();
  expect([smsCodesOf(backend.world).read(phone), controller.countDown.seconds]).toEqual([undefined, 0]);

  await User.profile.reload();
  await controller.sendSms();
  const smsCode = smsCodesOf(backend.world).read(phone)!;
  expect([smsCode, controller.countDown.seconds]).toEqual([expect.any(String), 60]);
  // Who leaves and comes back still has to wait.
  expect(new VerifyController().countDown.seconds).toBe(60);

  const fill = (fields: object) => Object.assign(controller, fields);
  fill({ name: '林一鸣', card: '11010119900307001X', smsCode });
  await controller.submit();
  expect([alert.mock.calls, controller.verified]).toEqual([[['信息填写有误，请核对后重新提交']], null]);

  backend.trouble.always(profile, { code: 500 });
  fill({ card: '110101199003070011' });
  await controller.submit();
  expect(controller.verified).toMatchObject({ name: '林一鸣', card: '110101199003070011' });
  logIn('13800138001');
  expect(controller.verified).toBeNull();

  backend.trouble.clear();
  logIn(phone);
  await User.profile.reload();
  expect(controller.verified).toEqual({ name: '林一鸣', card: '110***********0011' });
});

test('who has been verified is not told that it failed, though the reply got lost', async () => {
  await User.profile.reload();
  await UserApi.sendSms(phone, 3);
  const smsCode = smsCodesOf(backend.world).read(phone)!;
  const controller = Object.assign(new VerifyController(), { name: '林一鸣', card: '110101199003070011', smsCode });
  backend.trouble.next('/user/app-auth/checkName', { status: 502 });
  backend.trouble.next(profile, { status: 502 });
  await controller.submit();
  expect([controller.verified, overlay.item?.text]).toEqual([null, '网络异常，暂时无法确认是否认证成功']);
  // The code has served, and would be refused.
  const send = vi.spyOn(SecurityApi, 'authCheckName');
  await controller.submit();
  expect([controller.verified?.name, overlay.item, send.mock.calls]).toEqual(['林一鸣', null, []]);
});

test.each([
  ['110101199003070011', true],
  ['11010119900307002x', true],
  ['110101199013070011', false],
  ['110101199003320011', false],
  ['11010119900307001A', false],
  ['010101199003070011', false],
  ['11010119900307001', false],
])('the number %s can be one: %s', (card, valid) => {
  const controller = new VerifyController();
  controller.enter('card', card);
  expect(controller.valid).toBe(false);
  controller.enter('name', '林一鸣');
  expect(controller.valid).toBe(valid);
});

test.each([
  ['an empty name and number count', { realName: '', cardId: '' }, true],
  ['a missing one does not', { realName: '林一鸣', cardId: null }, false],
])('for who is verified, %s', async (_, fields, isVerified) => {
  backend.trouble.next(profile, { edit: info => ({ ...info, ...fields }) });
  await User.profile.reload();
  expect(!!new VerifyController().verified).toBe(isVerified);
});
