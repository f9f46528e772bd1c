import { expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { loads } from '../../core/Load';
import { Page } from '../../core/Page';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { User } from '../User';
import { UserApi } from '../UserApi';
import { InviterController } from './InviterController';

test('nobody finds whom another user has named', () => {
  LocalStore.loginAuth = new LoginAuth({ userId: '1' });
  const page = new Page('page', '/my/inviter');
  const controller = page.own(new InviterController(page));
  controller.enter('老顾');
  LocalStore.loginAuth = null;
  expect(controller.inviter).toBe('老顾');
  LocalStore.loginAuth = new LoginAuth({ userId: '2' });
  expect(controller.inviter).toBe('');
});

test('an inviter whose reply got lost is not sent again before the profile tells whether it has arrived', async () => {
  const { trouble, world } = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(world.accounts.logIn('13800000001'));
  loads.user = () => LocalStore.loginAuth?.userId;
  await User.profile.reload();
  const page = new Page('page', '/my/inviter');
  const controller = page.own(new InviterController(page));
  controller.enter('MORVANE');
  const send = vi.spyOn(UserApi, 'myInviter');
  trouble.next('/user/usr-do/channelPromotionAdd', { status: 502 });
  trouble.always('/user/usr-do/userInfo', { status: 502 });
  for (let tries = 0; tries < 2; tries++) {
    await controller.onSubmit();
    expect([page.closed, send.mock.calls.length]).toEqual([false, 1]);
  }
  trouble.clear();
  await controller.onSubmit();
  expect([page.closed, send.mock.calls.length]).toEqual([true, 1]);
});
