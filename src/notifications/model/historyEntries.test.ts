/*
 * Checks that differing forms of a history entry come out in one shape.
 */
import { expect, test } from 'vitest';
import { soundEntries } from './historyEntries';

const content = { macAddress: 'a', title: 'Done' };
const entry = { ...content, message: '', readed: true };

// A date without a zone counts as UTC, and 1_798_448_400 as seconds; a missing id becomes the date
// as received.
test.each([
  [
    { ...content, id: 7, date: '2026-12-28T09:00:00Z', readed: true },
    { ...entry, id: '7', date: '2026-12-28T09:00:00.000Z' },
  ],
  [
    { ...content, date: '2026-12-28T09:00:00', readed: true },
    { ...entry, id: '2026-12-28T09:00:00', date: '2026-12-28T09:00:00.000Z' },
  ],
  [
    { date: 1_798_448_400_000, readed: true, data: content },
    { ...entry, id: '1798448400000', date: '2026-12-28T09:00:00.000Z' },
  ],
  [
    { id: 'a', date: 1_798_448_400, readed: true, data: content },
    { ...entry, id: 'a', date: '2026-12-28T09:00:00.000Z' },
  ],
])('an entry of the history is read, and keeps the name that the service knows (%#)', (received, expected) => {
  // `{}` has neither title nor message, so it's dropped; `toEqual` ignores the undefined `type`.
  expect(soundEntries([{}, received])).toEqual([expected]);
});
