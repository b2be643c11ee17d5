/*
 * Decides when the rating invitation appears and stores how it ended. The home screen triggers
 * `countStart`, whose action raises the stored count or, once that is high enough, requests the
 * invitation. The request checks the record, waits briefly and sets the visibility. Closing
 * replaces the record under the same key, which drops the count.
 */
import { addDays } from 'date-fns/addDays';
import { EMPTY, filter, map, mergeMap, timer } from 'rxjs';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { defineEpic } from '@/app/core/defineEpic';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { storeFeedbackSlice } from './state/storeFeedbackSlice';

const { actions, selectors } = storeFeedbackSlice;

const STARTS_BEFORE_ASKING = 15;
const DAYS_OF_QUIET = 30;
/** Delay, so that the confirmation of the person's action is visible before the question appears. */
const DELAY_MS = 1000;

/** Contains the number of app starts until the first invitation was closed, and the last answer from then on. */
interface Stored {
  openCount?: number;
  date?: number;
  feedback?: boolean;
}

const read = () => ObservableStorage.getInstance().getItem<Stored>(AsyncStorageKeys.STORE_FEEDBACK, true);
const write = (record: Stored) => ObservableStorage.getInstance().setItem(AsyncStorageKeys.STORE_FEEDBACK, record);

/**
 * A record without an answer, or none at all, passes. After true it never passes; after false it
 * does once 30 days are over, so 29 days are too few and 31 enough. A missing date counts as 1970
 * and passes.
 */
const mayAsk = (record: Stored | null) =>
  record?.feedback === undefined ||
  (!record.feedback && Date.now() > addDays(record.date ?? 0, DAYS_OF_QUIET).getTime());

const openStoreFeedbackPopup = defineEpic(
  'openStoreFeedbackPopup',
  actions.openStoreFeedback,
  'latest',
  () =>
    read().pipe(
      filter(mayAsk),
      mergeMap(() => untilSessionEnds(timer(DELAY_MS))),
      map(() => actions.setStoreFeedbackVisible(true)),
    ),
  { failureText: 'Uncaught error in epic open-store-feedback-popup:' },
);

const closeStoreFeedbackPopup = defineEpic(
  'closeStoreFeedbackPopup',
  actions.closeStoreFeedback,
  'latest',
  ({ payload: feedback }) =>
    write({ date: Date.now(), feedback }).pipe(map(() => actions.setStoreFeedbackVisible(false))),
  { failureText: 'Uncaught error in epic close-store-feedback-popup:' },
);

const openStoreFeedbackPopupOnAppOpen = defineEpic(
  'openStoreFeedbackPopupOnAppOpen',
  actions.openStoreFeedbackOnAppOpen,
  'latest',
  (_, state) =>
    read().pipe(
      mergeMap((record) => {
        // A record without a count is an answer, so app starts neither count nor ask from then on.
        // The flag in the slice stops a second action in the same session: 14 becomes 15 once, not
        // 16.
        const count = record?.openCount ?? 0;
        if (record && (!count || !selectors.isAppFirstOpen(state))) return EMPTY;
        // The count stays at 15 here, so later starts ask again until the invitation is closed.
        if (count >= STARTS_BEFORE_ASKING) return [actions.openStoreFeedback()];
        return write({ openCount: count + 1 }).pipe(map(() => actions.setFirstOpen()));
      }),
    ),
  { failureText: 'Uncaught error in epic open-store-feedback-popup' },
);

/** Not in the slice, as a sign-out resets that, and signing in again isn't an app start. */
let isStartCounted = false;

const countStart = defineEpic('countStart', sessionSlice.actions.homeShown, 'latest', (_, state) => {
  // The demo is checked before the flag is set, so a home screen shown in the demo doesn't use up
  // the count of a later sign-in.
  if (isStartCounted || demoSlice.selectors.getIsDemoMode(state)) return [];
  isStartCounted = true;
  return [actions.openStoreFeedbackOnAppOpen()];
});

export const storeFeedbackEpics = [
  openStoreFeedbackPopup,
  closeStoreFeedbackPopup,
  openStoreFeedbackPopupOnAppOpen,
  countStart,
];
