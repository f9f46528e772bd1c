import { expect, test } from 'vitest';
import { partLines } from './partLines';

const gap = '<div style="height: 20px"></div>';

test.each([
  ['<p>一</p>\n<p>二</p>', `<p>一</p>${gap}<p>二</p>`],
  ['<p>一</p><p>二</p>\n\n<p>三</p>', '<p>一</p><p>二</p>\n\n<p>三</p>'],
  ['<p>一</p><p>&nbsp;</p><p>二</p>', `<p>一</p>${gap}<p>二</p>`],
  ['<img src="a"/><img src="b"/><p>一</p>', `<img src="a"/>${gap}<img src="b"/>${gap}<p>一</p>`],
])('sets %j apart as it was written', (html, parted) => {
  expect(partLines(html, 20)).toBe(parted);
});
