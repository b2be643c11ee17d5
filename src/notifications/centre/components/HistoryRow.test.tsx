import { expect, test } from 'vitest';
import { HOUR_MS } from '@/app/core/durations';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { createKuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { noticeActionTypes } from '../../model/NotificationAction';
import { HistoryRow } from './HistoryRow';

test.each([
  ['HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE_ACTION', 23, true],
  ['HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE_ACTION', 25, false],
  ['START_LIMESTONE', 25, true],
] as const)('the button for %s, %i hours later: %s', (name, hours, isOffered) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const date = new Date(Date.now() - hours * HOUR_MS).toISOString();
  const confirmAction = { type: 'REDUX_ACTION', actionName: noticeActionTypes[name] };
  const entry = { id: '1', title: 'Shopping day?', message: '', date, readed: true, confirmLabel: 'Go', confirmAction };
  expect(drawOnce(store, <HistoryRow entry={entry} />).includes('Go')).toBe(isOffered);
});
