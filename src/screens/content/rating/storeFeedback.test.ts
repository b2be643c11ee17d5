/*
 * Runs the slice and its epics in a store, with fake time and a record put into storage first.
 * Each row holds the record before, the actions, the expected visibility and the record
 * afterwards.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { createKuvStore } from '@/app/shell/store';
import { storage } from '@/platform/storage/storage';
import { storeFeedbackSlice } from './state/storeFeedbackSlice';
import { storeFeedbackEpics } from './storeFeedbackEpics';

const {
  openStoreFeedbackOnAppOpen: start,
  openStoreFeedback: ask,
  closeStoreFeedback: close,
} = storeFeedbackSlice.actions;
const KEY = AsyncStorageKeys.STORE_FEEDBACK;
const NOW = Date.UTC(2026, 5, 15);
/**
 * `closed(31, false)` is a dismissal on 15 May 2026, as month 5 in `Date.UTC` is June.
 */
const closed = (days: number, feedback: boolean) => ({ date: NOW - days * 86_400_000, feedback });

// The frozen clock lets the row with the rating expect exactly `closed(0, true)`: `close` is its
// first action, so it is stamped with NOW.
beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(() => void vi.useRealTimers());

test.each([
  ['the first start', null, [start()], false, { openCount: 1 }],
  ['a start that is told twice', { openCount: 14 }, [start(), start()], false, { openCount: 15 }],
  ['the sixteenth start', { openCount: 15 }, [start()], true, { openCount: 15 }],
  ['a request while starts are counted', { openCount: 2 }, [ask()], true, { openCount: 2 }],
  ['a rating', { openCount: 15 }, [close(true), ask()], false, closed(0, true)],
  ['a request long after a rating', closed(400, true), [ask()], false, closed(400, true)],
  ['a request 29 days after a dismissal', closed(29, false), [ask()], false, closed(29, false)],
  ['a request 31 days after a dismissal', closed(31, false), [ask()], true, closed(31, false)],
  ['a start 31 days after a dismissal', closed(31, false), [start()], false, closed(31, false)],
])('%s', async (_, before, actions, isVisible, after) => {
  await storage.setItem(KEY, JSON.stringify(before));
  const store = createKuvStore();
  store.register([{ name: 'rating', slices: [storeFeedbackSlice], epics: storeFeedbackEpics }]);
  for (const action of actions) {
    store.dispatch(action);
    // 1100 ms is longer than the delay of 1000 ms before the invitation. The async variant also
    // lets storage promises settle, so one action is worked off before the next is dispatched.
    await vi.advanceTimersByTimeAsync(1100);
  }
  expect(storeFeedbackSlice.selectors.visible(store.getState())).toBe(isVisible);
  expect(JSON.parse((await storage.getItem(KEY)) ?? '')).toEqual(after);
});
