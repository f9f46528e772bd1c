import { beforeEach, expect, test, vi } from 'vitest';
import { feedbackOf } from '../../../backend/help/feedback';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { overlay } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { FeedbackController } from './FeedbackController';
import { fetchTopics } from './fetchTopics';

const text = '比赛时间显示错误请修正';

let backend: ReturnType<typeof answerInProcess>;

beforeEach(() => {
  backend = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
});

async function open(reportInfo: string | null, index: number) {
  const topics = await fetchTopics(reportInfo, { quiet: true });
  const page = new Page('page', '/my/feedback');
  const feedback = page.own(
    new FeedbackController((topics as Exclude<typeof topics, { code: unknown }>)[index]!, page),
  );
  feedback.enter('text', text);
  return { feedback, page };
}

const sent = () => feedbackOf(backend.world.accounts.find(LocalStore.loginAuth!.token!)!);

test.each([
  ['feedback', null, 4, text],
  ['a report', '方案ID：7\n专家名称：老顾', 1, `方案ID：7\n专家名称：老顾\n举报原因：方案内容与推荐比赛不符\n${text}`],
  ['a report of nothing', '', 0, `\n举报原因：疑似抄袭他人方案\n${text}`],
])('%s arrives under its category', async (_, reportInfo, index, message) => {
  const { feedback, page } = await open(reportInfo, index);
  await feedback.send();
  expect(sent()).toMatchObject([{ type: 5, text: message, images: '' }]);
  expect([overlay.item?.text, page.closed]).toEqual(['反馈成功', true]);
});

test('what could not be sent stays, to be sent again', async () => {
  const { feedback, page } = await open(null, 0);
  backend.trouble.next('/info/app-help-suggest/suggest', { code: 500 });
  await feedback.send();
  expect([overlay.item?.text, page.closed, feedback.text]).toEqual(['反馈失败,请再次尝试', false, text]);
});

test('what has arrived is sent twice only if the user wants that, though its reply got lost', async () => {
  const { feedback, page } = await open(null, 0);
  const ask = vi.spyOn(ConfirmDialog, 'alert').mockResolvedValue(false);
  backend.trouble.next('/info/app-help-suggest/suggest', { status: 502 });
  await feedback.send();
  expect([overlay.item?.text, page.closed]).toEqual(['网络异常，暂时无法确认是否反馈成功', false]);
  await feedback.send();
  expect([ask.mock.calls.length, page.closed, sent().length]).toEqual([1, false, 1]);
});

test('ten characters are too short', () => {
  const feedback = new FeedbackController(null, new Page('page', '/my/feedback'));
  const isLongEnough = (text: string) => {
    feedback.enter('text', text);
    return feedback.isLongEnough;
  };
  expect([text.slice(1), text, ''].map(isLongEnough)).toEqual([false, true, false]);
});
