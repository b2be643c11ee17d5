/*
 * Checks when a stop command counts as ignored, with a real store that runs only this epic. Each
 * case lets the command be accepted, sends one report after 20 seconds and looks for the time-out
 * error after a full minute.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { commandRequest } from '@/appliances/commandRequest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { storeList } from '@/appliances/storeList';
import { commandIgnoredEpic } from './commandIgnoredEpic';

const { actions, selectors } = appliancesSlice;
const macAddress = 'washer';

afterEach(() => void vi.useRealTimers());

// Each row has a description, the reported values and the expected error. The washer runs in mode
// '2' at the start, so the last row reports the same mode again and differs only in the time of
// its report.
test.each([
  ['only counts its minutes', { remainingTimeMM: '39' }, 'COMMAND_NOT_RECEIVED'],
  ['stops', { machMode: '1' }, undefined],
  ['has paused and gone on', { machMode: '2' }, undefined],
])('a washer that %s after a command', (_, news, told) => {
  // Has to come before the store and the first report, as both the epic's timer and the report
  // times depend on the fake clock.
  vi.useFakeTimers();
  const store = createKuvStore();
  store.register([{ name: 'appliances', slices: [appliancesSlice], epics: [commandIgnoredEpic] }]);
  // Gives each value the current fake time, which makes a later report of an equal value
  // distinguishable.
  const reported = (values: Record<string, string>) =>
    Object.fromEntries(
      Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: new Date().toISOString() }]),
    );
  const washer = { macAddress, lastShadow: { parameters: reported({ machMode: '2' }) } };
  storeList([{ ...washer, applianceTypeName: 'WM' }], store.getState()).forEach((action) => store.dispatch(action));

  // The request is dispatched before its acceptance, because the epic only acts on a command that
  // is under way.
  const request = commandRequest(store.getState(), macAddress, 'stopProgram')!;
  store.dispatch(actions.sendApplianceCommand(request));
  store.dispatch(actions.commandAccepted({ macAddress, command: request.sendCommandPayload }));
  // 20 and 40 seconds add up to the 60 seconds after which the epic compares the modes.
  vi.advanceTimersByTime(20_000);
  store.dispatch(actions.updateShadow({ macAddress, data: reported(news) }));
  vi.advanceTimersByTime(40_000);
  expect(selectors.getTimeoutErrorOf(store.getState(), macAddress)).toBe(told);
});
