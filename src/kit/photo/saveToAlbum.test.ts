import { expect, test, vi } from 'vitest';
import { overlay } from '../../core/ToastUtils';
import { stubFetch } from '../../platform/fetch.fixture';
import { saveToAlbum } from './saveToAlbum';

test('a picture whose host never answers does not lock the app', async () => {
  vi.useFakeTimers();
  stubFetch(() => undefined);
  void saveToAlbum('https://pictures.example/1.jpg');
  expect(overlay.item?.loading).toBe(true);
  await vi.advanceTimersByTimeAsync(15_000);
  expect(overlay.item?.text).toBe('保存失败');
});
