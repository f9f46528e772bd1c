/*
 * Checks the change of a nickname against a backend in the same process, above all what happens
 * when the reply is lost, late or a refusal. Each test logs somebody in, opens the page, enters a
 * name and taps to finish. A closed page means success, and an open one means that the user has to
 * be told something or try again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { loads } from '../../core/Load';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { wait } from '../../core/wait';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { User } from '../User';
import { EditNameController } from './EditNameController';

// The view is blank, as the tests call the controller themselves.
pages.routes = { '/my/editName': { load: async () => ({ default: () => null }) } };

let backend: ReturnType<typeof answerInProcess>;
const path = '/user/usr-do/nameUpdate';
/** Members have a past. */
const [member, newcomer] = ['13800000088', '13800000001'];

beforeEach(() => {
  backend = answerInProcess();
  loads.user = () => LocalStore.loginAuth?.userId;
});

/**
 * The order matters: the profile belongs to the account logged in, and the page needs it loaded,
 * since a refusal is explained by whether the user is a member.
 */
async function open(phone: string) {
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone));
  await User.profile.reload();
  void pages.open('/my/editName');
  return pages.top!.own(new EditNameController(pages.top!));
}

test('a new name shows at once, and one that is too long is not sent', async () => {
  const controller = await open(newcomer);
  // Six characters are over the limit of ten, while 老球迷No.1 with its seven is not: nameLength
  // gives Chinese characters more weight than Latin ones.
  controller.enter('北看台老球迷');
  await controller.tapComplete();
  expect([controller.overLimit, pages.current]).toEqual([true, '/my/editName']);
  controller.enter('老球迷No.1');
  await controller.tapComplete();
  // The name of the current page is empty because the only open page has closed.
  expect([pages.current, User.userInfo?.name]).toEqual(['', '老球迷No.1']);
});

test('a change whose reply got lost is no failure, which would sell a membership at the next try', async () => {
  const controller = await open(newcomer);
  controller.enter('老球迷');
  // The backend makes the change and only its answer is lost. Success comes from finding the new
  // name in the profile.
  backend.trouble.next(path, { status: 502 });
  await controller.tapComplete();
  expect([pages.current, User.userInfo?.name]).toEqual(['', '老球迷']);
});

test('a change that comes late is found at the next try, which the server refuses as too soon', async () => {
  const controller = await open(newcomer);
  controller.enter('老球迷');
  // The change lands after the first try has given up. The wait of 80 outlasts the delay of 60, so
  // the second try finds the name in place although the server refuses it.
  backend.trouble.next(path, { status: 502, late: 60 });
  await controller.tapComplete();
  expect(pages.current).toBe('/my/editName');
  await wait(80);
  await controller.tapComplete();
  expect([pages.current, User.userInfo?.name]).toEqual(['', '老球迷']);
});

const interval = '90天内支持修改一次昵称。如需继续修改，请开通会员';
const memberInterval = '会员仅支持3天内修改1次哦';

test.each([
  ['a newcomer', newcomer, { code: 500 }, [interval]],
  ['a member', member, { code: 500 }, [memberInterval]],
  ['a newcomer', newcomer, { code: 500, text: '昵称包含敏感词' }, ['昵称包含敏感词']],
  ['a newcomer', newcomer, { late: 1, status: 502 }, ['网络异常，暂时无法确认是否修改成功']],
  ['somebody whose login has expired', newcomer, { code: 401 }, []],
])('%s with the number %s hears why the server answers %j: %j', async (_, phone, trouble, told) => {
  const heard: string[] = [];
  // Taken before the spy is set, so that the replacement can record the text and still show it.
  const show = ToastUtils.show;
  vi.spyOn(ToastUtils, 'show').mockImplementation(text => {
    heard.push(text);
    show(text);
  });
  // The new length of an array is never below 0, so this records the title and answers false: the
  // user declines the membership and no other page opens.
  vi.spyOn(ConfirmDialog, 'alert').mockImplementation(async title => heard.push(title) < 0);
  const controller = await open(phone);
  controller.enter('老球迷');
  backend.trouble.always(path, trouble);
  await controller.tapComplete();
  expect([heard, pages.current]).toEqual([told, '/my/editName']);
});
