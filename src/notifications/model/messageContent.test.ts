/*
 * Checks that `messageContent` translates a message and decodes a record sent as JSON text.
 */
import { expect, test, vi } from 'vitest';
import { messageContent } from './messageContent';

// Only `inOurWords` is replaced, so the result rests on these two words.
vi.mock(import('@/services/model/makerWords'), async (original) => {
  const module = await original();
  return { ...module, inOurWords: module.translator({ LAUNDRY_READY: 'END_CYCLE', openPage: 'IN_APP_SCREEN' }) };
});

test("a push message in the maker's words is understood, also where its records are texts", () => {
  const { notice, page } = messageContent({
    notice: JSON.stringify({ type: 'LAUNDRY_READY', macAddress: 'm1' }),
    type: 'openPage',
    screen: 'Notifications',
  });
  expect(notice?.type).toBe('END_CYCLE');
  // The translated `type` makes the message itself the action; lacking a `macAddress`, it takes
  // the notice's.
  expect(page).toMatchObject({ type: 'IN_APP_SCREEN', screen: 'Notifications', macAddress: 'm1' });
});
