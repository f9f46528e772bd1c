import { expect, test, vi } from 'vitest';
import { network } from './network';

test('a connection is told of once, and not when only its speed changes', () => {
  const phone = new EventTarget();
  const information = Object.assign(new EventTarget(), { type: 'wifi' });
  const device = { onLine: true, connection: information };
  vi.stubGlobal('addEventListener', phone.addEventListener.bind(phone));
  vi.stubGlobal('navigator', device);
  const told: string[] = [];
  network.onChange(connection => told.push(connection));
  const change = (onLine: boolean, type: string) => {
    device.onLine = onLine;
    information.type = type;
    information.dispatchEvent(new Event('change'));
    phone.dispatchEvent(new Event(onLine ? 'online' : 'offline'));
  };

  change(true, 'wifi');
  expect(told).toEqual([]);
  change(false, 'none');
  change(true, 'cellular');
  expect(told).toEqual(['none', 'mobile']);
});
