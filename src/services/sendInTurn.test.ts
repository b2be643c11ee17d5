/*
 * Checks the order in which changes are sent, and what ends a wait. `choose` stands for a person's
 * choice and writes to `sent`, which the tests compare, while fake timers and a mocked app state
 * trigger the events.
 */
import { defer, EMPTY, NEVER, Subject, throwError, type Observable } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Service } from '@/app/core/Service';
import { appState } from '@/platform/app-state/appState';
import { sendInTurn } from './sendInTurn';

let sent: string[] = [];
let leaveApp = () => {};

const choose = (choice: string, answer: Observable<never> = EMPTY, address = 'heating') =>
  sendInTurn(
    address,
    defer(() => {
      // Inside `defer`, this runs when the change is subscribed to and not when `choose` is
      // called, so `sent` shows the moment of sending.
      sent.push(choice);
      return answer;
    }),
  ).subscribe({ error: () => sent.push(`${choice} failed`) });

beforeEach(() => {
  vi.useFakeTimers();
  sent = [];
  vi.spyOn(appState, 'isActive').mockReturnValue(true);
  vi.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    leaveApp = () => listener(false);
    return () => {};
  });
});
afterEach(() => {
  // An answer of NEVER leaves a change open, so the session has to end here, or it could hold up
  // the next test.
  Service.destroyServices();
  vi.useRealTimers();
});

test('a choice waits for the answer to the former one, whatever that is, but not for those to other addresses', () => {
  const answer = new Subject<never>();
  choose('50 °C', answer);
  choose(
    '60 °C',
    throwError(() => new Error('refused')),
  );
  choose('70 °C');
  choose('lights', EMPTY, 'lights');
  expect(sent).toEqual(['50 °C', 'lights']);
  answer.complete();
  expect(sent).toEqual(['50 °C', 'lights', '60 °C', '60 °C failed', '70 °C']);
});

test.each<[string, () => void, string[]]>([
  ['the former one is never answered', () => vi.advanceTimersByTime(20_000), ['70 °C']],
  ['the app leaves the foreground', () => leaveApp(), ['70 °C']],
  [
    'the person signs out, nor does the next one’s',
    () => {
      Service.destroyServices();
      choose('the next person’s');
    },
    ['70 °C', 'the next person’s'],
  ],
])('a choice waits no longer if %s', (_, happen, then) => {
  choose('50 °C', NEVER);
  choose('70 °C');
  // One second short of the limit of 20 seconds, so the second choice must still be waiting.
  vi.advanceTimersByTime(19_000);
  expect(sent).toEqual(['50 °C']);
  happen();
  expect(sent).toEqual(['50 °C', ...then]);
});
