import { expect, test } from 'vitest';
import { ApiReply } from './ApiReply';
import { LoginAuth } from './LoginAuth';

test('a reply without a code counts as none: nobody knows what has become of an order', () => {
  const reply = (body: object) => new ApiReply({ status: 200, body });
  for (const body of [{}, { c: null }, { c: 'busy' }, { error: 'too many requests' }]) {
    expect(() => reply(body)).toThrow('no code');
  }
  expect([reply({ c: 200 }).ok, reply({ c: '200' }).ok, reply({ c: 500 }).ok]).toEqual([true, true, false]);
});

test('a reply that leaves out its data has none, and no empty record', () => {
  expect(() => new ApiReply({ status: 200, body: { c: 200 } }).record(LoginAuth)).toThrow('record');
});
