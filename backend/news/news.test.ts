import { expect, test } from 'vitest';
import { Call } from '../world/Call.ts';
import { World } from '../world/World.ts';
import { newsOf, newsTypes } from './News.ts';
import { newsRow } from './newsRow.ts';

const now = new Date(2026, 2, 5, 20).getTime();

test('experts tell a score only once the match is over', () => {
  const call = new Call(new World({ now: () => now }), {});
  const expert = call.world.experts.all[77]!;
  for (const type of Object.values(newsTypes)) {
    const news = newsOf(expert, type, call);
    expect(news.length).toBeGreaterThan(5);
    expect(news.map(({ publishedAt }) => publishedAt)).toEqual(
      news.map(({ publishedAt }) => publishedAt).sort((a, b) => b - a),
    );
    for (const item of news) {
      const { summary, title = summary } = newsRow(item, call) as { summary: string; title?: string };
      expect([title, /\d:\d/.test(title)]).toEqual([title, item.match.isOver(item.publishedAt)]);
      expect(item.publishedAt).toBeLessThanOrEqual(now);
    }
  }
});
