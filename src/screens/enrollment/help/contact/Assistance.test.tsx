/*
 * Checks when the contact block keeps its text although no contact is known. A description alone
 * stays, while a title makes the whole block vanish, because it would announce buttons that aren't
 * there.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { supportSlice } from '@/screens/support/state/supportSlice';
import { Assistance } from './Assistance';

test.each([
  [{ description: 'Restart the probe' }, true],
  [{ title: 'Contact us', description: 'We are there for you' }, false],
])('without a contact, %j is shown: %s', (props, isShown) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [supportSlice] }]);
  expect(drawOnce(store, <Assistance {...props} />).includes(props.description)).toBe(isShown);
});
