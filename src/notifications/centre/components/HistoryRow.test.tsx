/*
 * Checks when a row of the history offers its button. Each case draws a row once with a store that
 * holds the appliances slice, and looks for the button's label in the output. The first table
 * varies the age of the notice and the start of the present run, the second the kind of action
 * when the notice brings no label.
 */
import { expect, test } from 'vitest';
import { HOUR_MS } from '@/app/core/durations';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { createKuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { soundEntries } from '../../model/historyEntries';
import { noticeActionTypes } from '../../model/NotificationAction';
import { HistoryRow } from './HistoryRow';

/**
 * Counted back from the moment of the call, so the cases don't depend on the date of the test run.
 */
const ago = (hours: number) => new Date(Date.now() - hours * HOUR_MS).toISOString();

// The limit is a day: a command is offered after 23 hours, not after 25. START_LIMESTONE opens a
// page, so it stays although the notice is old and a new run has begun. Stopping a program is tied
// to its run: for a notice 2 hours old, a run begun 3 hours ago is still the same one, while one
// begun 1 hour ago is another.
test.each([
  ['HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE_ACTION', 23, undefined, true],
  ['HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE_ACTION', 25, undefined, false],
  ['START_LIMESTONE', 25, 1, true],
  ['STOP_PROGRAM', 2, undefined, true],
  ['STOP_PROGRAM', 2, 3, true],
  ['STOP_PROGRAM', 2, 1, false],
] as const)('the button for %s, %i hours later, in a run begun %s hours ago: %s', (name, hours, begun, isOffered) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const macAddress = 'washer';
  // Stays undefined if no start is given, which stands for an appliance without a known run.
  const lastActivity = begun && { activityStarted: ago(begun) };
  store.dispatch(appliancesSlice.actions.storeAppliances([{ macAddress, applianceTypeName: 'WM', lastActivity }]));
  store.dispatch(appliancesSlice.actions.storeApplianceStatus({ macAddress, status: 'WASHING' }));
  const date = ago(hours);
  const confirmAction = { type: 'REDUX_ACTION', actionName: noticeActionTypes[name] };
  const entry = {
    id: '1',
    macAddress,
    title: 'Shopping day?',
    message: '',
    date,
    readed: true,
    confirmLabel: 'Go',
    confirmAction,
  };
  expect(drawOnce(store, <HistoryRow entry={entry} />).includes('Go')).toBe(isOffered);
});

// A page that the app lacks gets no button, nor does an action without a name.
test.each([
  [{ type: 'IN_APP_SCREEN', screen: 'Help', actionName: null }, true],
  [{ type: 'IN_APP_SCREEN', screen: 'NoSuchPage' }, false],
  [{ type: 'REDUX_ACTION', actionName: noticeActionTypes.START_LIMESTONE }, true],
  [{ type: 'REDUX_ACTION', actionName: null }, false],
])('without a label, a button for %o: %s', (confirmAction, isOffered) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  // The entry goes through `soundEntries` as it has only some of its fields.
  const [entry] = soundEntries([{ date: ago(25), title: 'Time to clean', confirmAction }]);
  expect(drawOnce(store, <HistoryRow entry={entry!} />).includes('Details')).toBe(isOffered);
});
