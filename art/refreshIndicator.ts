/** A football that bounces once a second, for Lottie. It turns by a fifth each time, which brings it back to its look. */
const radius = 11;
const ground = 50;
const red = [0.878, 0.251, 0.176, 1];

const still = (value: number | number[]) => ({ a: 0, k: value });
const corner = (distance: number, i: number) => {
  const angle = (i / 5) * 2 * Math.PI - Math.PI / 2;
  return [distance * Math.cos(angle), distance * Math.sin(angle)];
};
const line = (points: number[][], closed = false) => {
  const straight = points.map(() => [0, 0]);
  return { ty: 'sh', ks: still({ v: points, i: straight, o: straight, c: closed } as never) };
};
const disc = (width: number, height: number) => ({ ty: 'el', p: still([0, 0]), s: still([width, height]) });
const fill = (color: number[]) => ({ ty: 'fl', c: still(color), o: still(100) });
const outline = { ty: 'st', c: still(red), o: still(100), w: still(1.75), lc: 2, lj: 2 };
const group = (...shapes: object[]) => ({
  ty: 'gr',
  it: [...shapes, { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }],
});

/** Goes to the second value and back: slower towards it, faster away from it, as things thrown up do. */
const thrown = (from: number[], to: number[]) => ({
  a: 1,
  k: [
    { t: 0, s: from, o: { x: 0.3, y: 0.6 }, i: { x: 0.7, y: 1 } },
    { t: 15, s: to, o: { x: 0.3, y: 0 }, i: { x: 0.7, y: 0.4 } },
    { t: 30, s: from },
  ],
});
const layer = (name: string, ks: object, ...shapes: object[]) => ({
  ty: 4,
  nm: name,
  ip: 0,
  op: 30,
  st: 0,
  ks: { a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100), ...ks },
  shapes,
});

const corners = [0, 1, 2, 3, 4];
const pentagon = line(
  corners.map(i => corner(5, i)),
  true,
);
const seams = corners.map(i => line([corner(5, i), corner(radius, i)]));

export const refreshIndicator = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 30,
  w: 54,
  h: 54,
  assets: [],
  layers: [
    layer(
      'ball',
      {
        p: thrown([27, ground - radius - 1], [27, radius + 2]),
        r: {
          a: 1,
          k: [
            { t: 0, s: [0], o: { x: 0, y: 0 }, i: { x: 1, y: 1 } },
            { t: 30, s: [72] },
          ],
        },
      },
      group(pentagon, outline, fill(red)),
      group(...seams, outline),
      group(disc(2 * radius, 2 * radius), outline, fill([1, 1, 1, 1])),
    ),
    layer(
      'shadow',
      { p: still([27, ground + 1]), s: thrown([100, 100], [55, 55]) },
      group(disc(20, 3.5), fill([0.87, 0.87, 0.87, 1])),
    ),
  ],
};
