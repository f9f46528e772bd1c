import { expect, expectTypeOf, test } from 'vitest';
import { integer, listOf, named, record, text, truth } from './record';

class Odds extends record({ p: integer, l: text }) {}

class Match extends record({
  id: integer,
  status: text,
  live: truth,
  best: Odds,
  odds: listOf(Odds),
  tags: listOf(text),
}) {
  isFirst = false;

  get hasEnd() {
    return this.status === '7';
  }
}

test('reads the fields, leaves missing ones null and writes them back in order', () => {
  const match = Match.fromJson({ odds: [{ p: 1, l: null }], status: '7', id: 5, unknown: 1 });

  expect(match).toBeInstanceOf(Match);
  expect(match).toMatchObject({ id: 5, hasEnd: true, live: null, best: null, isFirst: false });
  expect(JSON.stringify(match.toJson())).toBe(
    '{"id":5,"status":"7","live":null,"best":null,"odds":[{"p":1,"l":null}],"tags":null}',
  );
  expectTypeOf(match).toEqualTypeOf<Match>();
  expectTypeOf(match.odds).toEqualTypeOf<Odds[] | null>();
  expectTypeOf(match.best).toEqualTypeOf<Odds | null>();
  expectTypeOf(match.id).toEqualTypeOf<number | null>();
});

test('keeps its own members when the server has undeclared fields of their names', () => {
  const match = new Match({ id: 5, status: '7', hasEnd: 'no', toJson: 1 });
  expect([match.hasEnd, match.toJson().id]).toEqual([true, 5]);
});

test("gives a field another name than the server's, under which it is written back", () => {
  class Future extends record({ id: integer, days: named('offsetDay', text), best: named('odds', Odds) }) {}
  const match = new Future({ days: 'undeclared', offsetDay: '3', odds: { p: 1, l: null } });
  expect([match.days, match.best?.p, new Future().days]).toEqual(['3', 1, null]);
  match.days = '2';
  expect(JSON.stringify(match.toJson())).toBe('{"id":null,"offsetDay":"2","odds":{"p":1,"l":null}}');
  expect(() => new Future({ offsetDay: 3 })).toThrow(/^offsetDay: number is not a text$/);
  expectTypeOf(match.best).toEqualTypeOf<Odds | null>();
});

test.each([
  [{ id: '5' }],
  [{ id: 5.5 }],
  [{ status: 7 }],
  [{ live: 0 }],
  [{ odds: {} }],
  [{ odds: [null] }],
  [{ odds: [{ p: 'x' }] }],
  [{ tags: [1] }],
  [[]],
  [null],
])('refuses %j', json => {
  expect(() => Match.fromJson(json)).toThrow(TypeError);
});

test('quotes no value in an error, which may end in the log', () => {
  expect(() => Match.fromJson({ id: 'secret' })).toThrow(/^id: string is not an integer$/);
});
