/*
 * Checks that `changeStored` edits the newest record it can read, sends the result once, and fails
 * in a way that tells whether the service may have received the change. Observables play the
 * service: `concat(cached, current)` is a cached answer followed by a fresh one, `lost` a failed
 * request, and `NEVER` a request that stays open. The mocked `send` records what would have gone
 * out.
 */
import { concat, lastValueFrom, NEVER, of, throwError, type Observable } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { HttpFailure, isUnconfirmed } from '@/services/HttpFailure';
import type { Answer } from '@/services/model/endpoint';
import { changeStored } from './changeStored';

interface Note {
  text: string;
  colour: string;
}

const answer = <Data>(data: Data) => of({ status: 200, data });
const lost = throwError(() => new HttpFailure('no answer'));
const cached = answer<Note[]>([{ text: 'Milk', colour: 'red' }]);
const current = answer<Note[]>([{ text: 'Milk', colour: 'blue' }]);

/**
 * For an empty list `note` is undefined, and so is the result of `edit`, which is how a deleted
 * record is reported. The change starts at once, since `lastValueFrom` subscribes.
 */
function rename(read: Observable<Answer<Note[]>>, service: Observable<Answer<string>> = answer('done')) {
  const send = vi.fn<(note: Note) => typeof service>(() => service);
  const edit = ([note]: Note[]) => note && { ...note, text: 'Oat milk' };
  return { send, changed: lastValueFrom(changeStored(read, edit, send)) };
}

test('the latest record is edited, not the cached one that comes before it', async () => {
  const { send, changed } = rename(concat(cached, current));
  // The colour shows which record was edited: it would be 'red' if the cached one had been taken.
  const sent = { text: 'Oat milk', colour: 'blue' };
  expect(await changed).toEqual({ status: 200, data: { sent, body: 'done' } });
  expect(send.mock.calls).toEqual([[sent]]);
});

test.each([
  ['the record is gone', concat(cached, answer([]))],
  ['only a cached one can be read', concat(cached, lost)],
])('nothing is sent if %s, and the failure is certain', async (_, read) => {
  const { send, changed } = rename(read);
  const failure = await changed.catch((error: unknown) => error);
  expect([failure instanceof Error, isUnconfirmed(failure), send.mock.calls]).toEqual([true, false, []]);
});

// The columns are how the reading goes, the text that the app knows by the time it falls back, and
// whether anything is sent.
test.each([
  ['can’t be read', lost, 'Bread', true],
  ['isn’t read in time', NEVER, 'Bread', true],
  ['isn’t read in time, and has been deleted here since', NEVER, undefined, false],
  ['is gone', answer<Note[]>([]), 'Bread', false],
])('what is switched off is sent as it’s known by then if it %s', async (_, read, text, isSent) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const send = vi.fn<(note: Note) => Observable<Answer<string>>>(() => answer('done'));
  const latest = text ? [{ text, colour: 'red' }] : [];
  // The first call finds 'Milk', which only shows that there is something to switch off. Later
  // calls give `latest`, so sending 'Bread' proves that the app's knowledge was asked for again.
  const known = vi.fn<() => Note[]>(() => latest).mockReturnValueOnce([{ text: 'Milk', colour: 'red' }]);
  const changed = lastValueFrom(changeStored(read, ([note]: Note[]) => note, send, known)).catch(() => undefined);
  // Lets the waiting time run out on the fake clock; otherwise the `NEVER` cases wouldn't get past
  // the next line.
  await vi.runAllTimersAsync();
  await changed;
  expect(send.mock.calls).toEqual(isSent ? [latest] : []);
});

test('a change whose answer is lost may have arrived', async () => {
  // Here the reading succeeds and only the sending fails, unlike the cases above where nothing was
  // sent.
  const failure = await rename(current, lost).changed.catch((error: unknown) => error);
  expect(isUnconfirmed(failure)).toBe(true);
});
