import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { PlanMatchPlaysEntity } from '../PlanMatchPlaysEntity';
import { PlayPicks } from './PlayPicks';

const option = (i: string, s = 0, r = 0) => ({ i, n: i, s, r });

/** What stands in the picks, cell by cell; a tick is written as √. */
function draw(play: object, { readable = true, settled = false, type = 'viewpoint' as const } = {}) {
  const model = { itemShow: null, readable, status: 0, type };
  const html = renderToStaticMarkup(<PlayPicks play={new PlanMatchPlaysEntity(play)} {...{ model, settled }} />);
  return html
    .replaceAll(/<img[^>]*>|<span role="img"[^>]*>/g, '√')
    .split(/<[^>]*>/)
    .filter(Boolean)
    .join(' ');
}

const threeWay = (line: string, pick: string, s = 1) => ({
  line,
  list: ['s', 'p', 'f'].map(i => option(i, i === pick ? s : 0)),
});

test.each([
  ['the only pick', { playType: 1002, rqSpf: [threeWay('-1', 's'), threeWay('-2', '')] }, '-1 s 荐 p f -2 s p f'],
  [
    'picks on two handicaps',
    { playType: 1008, sp: [threeWay('', 'p'), threeWay('1', 'p', 2)] },
    '0 s p 首 f 1 s p 次 f',
  ],
  [
    'each line of goals by itself, and none without both options',
    {
      playType: 1007,
      dx: [
        { line: '2.5', list: [option('d', 1), option('x')] },
        { line: '3', list: [option('d'), option('x', 1)] },
        { line: '4', list: [option('d', 1)] },
      ],
    },
    'd 荐 进球数 x d 进球数 x 荐',
  ],
  ['scores, which are not shown', { playType: 1003, bf: { list: [option('s', 1)] } }, ''],
])('draws %s', (_, play, texts) => expect(draw(play)).toBe(texts));

test('keeps picks and lines from those who have not paid', () => {
  const play = { playType: 1008, sp: [threeWay('0', 'p'), threeWay('1', 'p')] };
  expect(draw(play, { readable: false })).toBe('? s p f');
});

test('ticks the line when the stakes went back', () => {
  const play = { playType: 1006, yp: [{ line: '0', list: [option('s', 1), option('f')] }] };
  expect(draw(play)).toBe('s 荐 主+0 f');
  expect(draw(play, { settled: true })).toBe('s 荐 主+0 √ f');
});
