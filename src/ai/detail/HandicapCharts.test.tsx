import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { AiLineModelEntity } from './AiLineModelEntity';
import { HandicapCharts } from './HandicapCharts';

test('the first handicap is told as it was, and not rounded to one that nobody offers', () => {
  const line = new AiLineModelEntity({ list: [{ s: 1.87, line: -0.25, f: 2, i: 1 }] });
  const texts = renderToStaticMarkup(<HandicapCharts line={line} />).match(/[^<>]+(?=<br\/?>)|(?<=<br\/?>)[^<>]+/g);
  expect(texts).toEqual(['主水', '1.9', '让', '-0.25', '客水', '2.0']);
});
