import { expect, test, vi } from 'vitest';
import { whole, word } from './args';
import { Controller } from './Container';
import { PageStack } from './PageStack';
import { page } from './Route';
import { optional } from './record';

const View = ({ args }: { args: number | string | null }) => String(args);
const load = async () => ({ default: View });

function openStack() {
  const stack = new PageStack();
  stack.routes = {
    '/match': page({ args: whole, load }),
    '/list': page({ args: optional(whole), load }),
    '/named': page({ args: optional(word), load }),
  };
  stack.onFailure = vi.fn();
  return stack;
}

test.each([
  ['/match', 5, 5],
  ['/match', '5', 5],
  ['/list', undefined, null],
  // As a notification says that there is nothing.
  ['/list', '', null],
  ['/named', '', ''],
])('%s opens with %j', (name, args, read) => {
  const stack = openStack();
  void stack.open(name, { args });
  expect(stack.top?.args).toBe(read);
});

test.each([undefined, '', 'five', { id: 5 }, 1.5])(
  'a link with bad arguments opens nothing and says so: %j',
  async args => {
    const stack = openStack();
    await stack.open('/match', { args });
    expect([stack.top, vi.mocked(stack.onFailure).mock.calls.length]).toEqual([undefined, 1]);
  },
);

test.each(['push', 'replace'] as const)('a row without an id opens nothing with %s, and says nothing', async open => {
  const stack = openStack();
  stack.routes = { ...stack.routes, '/soccer/detail': page({ args: whole, load }) };
  void stack.open('/list');
  await stack[open]('/soccer/detail', { args: null });
  expect([stack.current, vi.mocked(stack.onFailure).mock.calls.length]).toEqual(['/list', 0]);
});

test('the first page waits until the app knows its pages, and opens on another tap when they could not be fetched', async () => {
  const stack = new PageStack();
  stack.onFailure = vi.fn();
  const fetchRoutes = async () => (stack.routes = { '/match': page({ args: whole, load }) });
  stack.fetchRoutes = vi.fn(fetchRoutes).mockRejectedValueOnce(new Error('offline'));
  await stack.open('/match', { args: 1 });
  expect([stack.top, vi.mocked(stack.onFailure).mock.calls.length]).toEqual([undefined, 1]);

  void stack.open('/match', { args: 2 });
  void stack.open('/match', { args: 2 });
  await vi.waitFor(() => expect(stack.top?.phase).toBe('entering'));
  expect(stack.pages.length).toBe(1);
});

class Probe extends Controller {
  ready = false;
  override onReady() {
    this.ready = true;
  }
}

test('each page has its controllers to itself, and none outlives it', () => {
  vi.useFakeTimers();
  const stack = openStack();
  void stack.open('/match', { args: 1 });
  const first = stack.top!;
  void stack.open('/match', { args: 2, again: true });
  const second = stack.top!;
  const [one, two] = [first.own(new Probe()), second.own(new Probe())];
  expect([first.find(Probe), second.find(Probe)]).toEqual([one, two]);

  second.close();
  // A tab that loads while its page slides out.
  class Late extends Probe {}
  const late = second.own(new Late());
  expect(second.find(Late)).toBe(late);
  vi.runAllTimers();
  expect([one, two, late].map(probe => [probe.signal.aborted, probe.ready])).toEqual([
    [false, true],
    [true, false],
    [true, false],
  ]);
});
