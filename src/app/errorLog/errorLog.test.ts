import { expect, test } from 'vitest';
import { ErrorInfoEntity } from './ErrorInfoEntity';
import { errorLog, keepError } from './errorLog';

test('the newest 100 errors are kept', () => {
  for (let i = 0; i < 101; i++) keepError(new ErrorInfoEntity({ exception: `error ${i}` }));
  expect(errorLog.errorInfo).toHaveLength(100);
  expect(String(errorLog.errorInfo?.[0])).toBe('路径：null\n异常：error 1\n堆栈：null\n时间：null');
});
