import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { loads } from '../../core/Load';
import { Page } from '../../core/Page';
import { LocalStore, userId } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { ExpertApplyController } from './ExpertApplyController';
import { ExpertApplyEntity } from './ExpertApplyEntity';

const info = '/plan/app-expert-do/applyInfo';
const known = new ExpertApplyEntity({ name: '老顾', status: 0, otherPhoto: 'a,b' });
const newer = { name: '小顾', status: 3, otherPhoto: '' };

let backend: ReturnType<typeof answerInProcess>;

beforeEach(() => {
  backend = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
});

async function open(args: unknown) {
  const page = new Page('page', '/expert/apply');
  const apply = page.own(new ExpertApplyController(args, page));
  await apply.filed.look();
  return apply;
}

const refused = { code: 500 };
const lost = { status: 502 };
const answered = { body: JSON.stringify({ c: 200, d: newer }) };

test.each([
  ['without an application', null, lost, ['ready', null, false, 0]],
  ['with one that the server knows better', known, answered, ['ready', '小顾', false, 0]],
  ['with one, but without a reply', known, lost, ['ready', '老顾', true, 2]],
  ['with one that the server does not tell', known, refused, ['ready', '老顾', true, 2]],
  ['by a jump', 'yes', answered, ['ready', '小顾', false, 0]],
  ['by a jump, when nothing is filed', 'yes', refused, ['ready', null, false, 0]],
  ['by a jump, without a reply', 'yes', lost, ['failed', null, false, 0]],
])('the form opens %s', async (_, args, trouble, form) => {
  backend.trouble.always(info, trouble);
  const { draft, proofs, filed } = await open(args);
  expect([filed.phase, draft.name, draft.isLocked, proofs.addresses.length]).toEqual(form);
});

test('whoever has to log in again finds what they have written, and nobody else does', async () => {
  loads.user = userId;
  const apply = await open(null);
  apply.enter({ realName: '顾明川' });
  const login = LocalStore.loginAuth;
  LocalStore.loginAuth = null;
  LocalStore.loginAuth = login;
  await apply.filed.look();
  expect(apply.draft.realName).toBe('顾明川');
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000002'));
  await apply.filed.look();
  expect(apply.draft.realName).toBeNull();
  loads.user = () => null;
});
