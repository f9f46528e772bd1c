import { observable, runInAction } from 'mobx';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Failure } from '../core/Failure';
import { loads } from '../core/Load';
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

test('an article that somebody has paid for closes when they log out', async () => {
  const user = observable.box<string | null>('anna');
  loads.user = () => user.get();
  onTestFinished(() => void (loads.user = () => null));
  const call = vi.spyOn(SubsApi, 'getArticle').mockResolvedValueOnce(new SubsArticleEntity({ id: 1 }));
  const article = loadArticle(1);
  await article.look();
  expect(article.value?.id).toBe(1);

  runInAction(() => user.set(null));
  call.mockResolvedValueOnce(new Failure(500));
  await article.look();
  expect(article.value).toBeNull();
});
