import { expect, test, vi } from 'vitest';
import { Failure } from '../core/Failure';
import { overlay } from '../core/ToastUtils';
import { OptionSheet } from '../kit/sheet/OptionSheet';
import { report } from './report';

test.each([
  [true, '举报成功'],
  [new Failure(500), '举报失败，请稍后再试'],
  [new Failure(), '网络异常，暂时无法确认是否举报成功'],
] as const)('after the answer %o the user hears: %s', async (answer, told) => {
  vi.spyOn(OptionSheet, 'show').mockResolvedValue(0);
  await report(async () => answer);
  expect(overlay.item?.text).toBe(told);
});
