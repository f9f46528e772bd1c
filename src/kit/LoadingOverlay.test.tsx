import { renderToString } from 'react-dom/server';
import { expect, test } from 'vitest';
import { pages } from '../core/pages';
import { ToastUtils } from '../core/ToastUtils';
import { LoadingOverlay } from './LoadingOverlay';

test('whoever goes back while something is on its way can answer the question whether to leave', () => {
  const shown = () => renderToString(<LoadingOverlay />);
  void pages.popup('sheet', () => 'editor');
  const close = ToastUtils.loading();
  expect(shown()).toContain('加载中');
  void pages.popup('dialog', () => '是否继续退出？');
  expect(shown()).not.toContain('加载中');
  ToastUtils.show('发帖失败');
  expect(shown()).toContain('发帖失败');
  ToastUtils.loading();
  pages.pop();
  close();
  expect(shown()).not.toContain('发帖失败');
});
