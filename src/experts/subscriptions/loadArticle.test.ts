import { expect, test, vi } from 'vitest';
import { Failure } from '../../core/Failure';
import { loadArticle } from './loadArticle';
import { SubsApi } from './SubsApi';
import { SubsArticleEntity } from './SubsArticleEntity';

test('an article that is not there is told from one that could not be loaded, and an open one stays', async () => {
  const call = vi.spyOn(SubsApi, 'getArticle');
  const article = loadArticle(1);
  const open = new SubsArticleEntity({ id: 1 });
  for (const [answer, phase, value] of [
    [new Failure(), 'failed', null],
    [new Failure(500), 'ready', null],
    [open, 'ready', open],
    [new Failure(500), 'ready', open],
    [new Failure(), 'ready', open],
  ] as const) {
    call.mockResolvedValueOnce(answer);
    await article.reload();
    expect([article.phase, article.value]).toEqual([phase, value]);
  }
});
