/*
 * Writes parameters to an address, reads them back and expects the same values and types.
 */
import { expect, test } from 'vitest';
import { addressOfRoute, routeOfAddress } from './routeAddress';

test('parameters are the same after being written to a URL and read again', () => {
  // '12' is written in quotes to stay apart from the number 12; '007' isn't valid JSON, so it
  // needs none.
  const params = { name: 'Mum & Dad? 1+1', code: '007', id: '12', count: 12, isOn: false, record: { days: [0, 6] } };
  // Both extras are dropped: a function has no JSON, and 5000 characters exceed the limit of 4000.
  const address = addressOfRoute('GroupPage', { ...params, onPress: () => {}, long: 'x'.repeat(5000) });
  expect(routeOfAddress(address)).toEqual({ name: 'GroupPage', params });
});
