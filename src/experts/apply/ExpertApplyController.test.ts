import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Failure } from '../../core/Failure';
import { loads } from '../../core/Load';
import { Page } from '../../core/Page';
import { pages } from '../../core/pages';
import { overlay } from '../../core/ToastUtils';
import { LocalStore, userId } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { ApplyApi } from './ApplyApi';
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
const nothing = { body: '{"c":200,"d":null}' };
const answered = { body: JSON.stringify({ c: 200, d: newer }) };

test.each([
  ['without an application', null, lost, ['ready', null, false, 0]],
  ['with one that the server knows better', known, answered, ['ready', '小顾', false, 0]],
  ['with one, but without a reply', known, lost, ['ready', '老顾', true, 2]],
  ['with one that the server does not tell', known, refused, ['ready', '老顾', true, 2]],
  ['by a jump', 'yes', answered, ['ready', '小顾', false, 0]],
  ['by a jump, when nothing is filed', 'yes', refused, ['ready', null, false, 0]],
  ['by a jump, when the server writes null for that', 'yes', nothing, ['ready', null, false, 0]],
  ['by a jump, without a reply', 'yes', lost, ['failed', null, false, 0]],
])('the form opens %s', async (_, args, trouble, form) => {
  backend.trouble.always(info, trouble);
  const { draft, proofs, filed } = await open(args);
  expect([filed.phase, draft.name, draft.isLocked, proofs.addresses.length]).toEqual(form);
});

/** Opens the form, and fills it in. */
async function write() {
  pages.routes = { '/expert/apply/success': { load: async () => ({ default: () => null }) } };
  const apply = await open(null);
  const written = { logo: '1', name: '老顾侃球', type: 3, info: '看球二十年', realName: '顾明川', wechat: 'laogu' };
  apply.enter({ ...written, idCard: '110101199003070011', idCard1: '2', idCard2: '3' });
  apply.proofs.set(['4', '5']);
  apply.toggleAgreement();
  return apply;
}

const unsure = '网络异常，暂时无法确认是否提交成功';

test.each([
  ['has arrived', lost, '/expert/apply/success', undefined],
  ['may still arrive', { ...lost, late: 60_000 }, '', unsure],
  ['is refused', refused, '', '提交失败，请稍后再试'],
])('an application that %s', async (_, trouble, opened, told) => {
  const apply = await write();
  backend.trouble.next('/plan/app-expert-do/apply', trouble);
  await apply.apply();
  expect([pages.current, overlay.item?.text]).toEqual([opened, told]);
  if (opened) expect(pages.top?.args).toMatchObject({ name: '老顾侃球', status: 0 });
});

test.each([
  ['has arrived is not filed again', lost, 1],
  ['has not arrived is filed by the next try', { ...lost, late: 60_000 }, 2],
])('an application whose reply and check got lost and that %s', async (_, trouble, times) => {
  const apply = await write();
  const file = vi.spyOn(ApplyApi, 'expertApply');
  backend.trouble.next('/plan/app-expert-do/apply', trouble);
  for (let tries = 0; tries < 2; tries++) {
    // Nothing is filed again before the server tells what it has.
    backend.trouble.next(info, lost);
    await apply.apply();
    expect([pages.current, overlay.item?.text, file.mock.calls.length]).toEqual(['', unsure, 1]);
  }
  await apply.apply();
  expect([pages.current, file.mock.calls.length]).toEqual(['/expert/apply/success', times]);
});

test('papers are not filed for somebody who has logged in while the server was asked for the last try', async () => {
  const apply = await write();
  const file = vi.spyOn(ApplyApi, 'expertApply').mockResolvedValue(new Failure());
  backend.trouble.next(info, lost);
  await apply.apply();
  vi.spyOn(ApplyApi, 'expertApplyInfo').mockImplementation(async () => {
    LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000002'));
    return null;
  });
  await apply.apply();
  expect(file).toHaveBeenCalledTimes(1);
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
