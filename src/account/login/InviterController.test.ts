import { expect, test } from 'vitest';
import { Page } from '../../core/Page';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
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
