import { of } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { readValues } from './catalogue/readValues';
import { commandRequest } from './commandRequest';
import { ApplianceStatusHandlerService } from './live/ApplianceStatusHandlerService';
import { eventActions } from './live/eventActions';
import { applianceStatusChangeListenerEpic } from './live/statusEpics';
import { sendCommand } from './sendCommand';
import { appliancesSlice } from './state/appliancesSlice';
import { storeList } from './storeList';

const { actions, selectors } = appliancesSlice;
const macAddress = 'mine';
const IGNORED = 'COMMAND_NOT_RECEIVED';

afterEach(() => {
  ApplianceStatusHandlerService.destroyInstance();
  vi.useRealTimers();
});

test.each([
  ['WM', 'machMode=2', ['remainingTimeMM=39 prPhase=4'], IGNORED],
  ['WM', 'machMode=2', ['machMode=1'], undefined],
  ['WM', 'machMode=2', ['machMode=3', 'machMode=2'], undefined],
  // Some only report a program's phase.
  ['WM', 'machMode=1 prPhase=4', ['remainingTimeMM=39'], IGNORED],
  ['WM', 'machMode=1 prPhase=4', ['prPhase=0'], undefined],
  ['OV', 'machMode=2', ['temp=120'], IGNORED],
  ['MW', 'machMode=2', ['remainingTimeMM=1'], IGNORED],
  ['IH', 'prCodeZ2=5 powerZ2=4', ['remainingTimeMMZ2=9'], IGNORED],
  ['IH', 'prCodeZ2=5 powerZ2=4', ['prCodeZ2=0 powerZ2=0'], undefined],
  ['AC', 'onOffStatus=1 machMode=1', ['tempIndoor=23'], IGNORED],
  ['AC', 'onOffStatus=1 machMode=1', ['onOffStatus=0'], undefined],
  // The dryer of a laundry centre is stopped while its washer is in sight.
  ['LC', 'WMmachMode=1 TDmachMode=2', ['TDremainingTimeMM=39'], IGNORED],
  ['LC', 'WMmachMode=1 TDmachMode=2', ['TDmachMode=1'], undefined],
  // Nothing was running that could be stopped.
  ['AC', 'onOffStatus=0 machMode=1', ['tempIndoor=23'], undefined],
] as const)('%s with %s is told to stop, and reports %j', (applianceTypeName, before, reports, told) => {
  vi.useFakeTimers();
  const store = createKuvStore();
  store.register([{ name: 'appliances', slices: [appliancesSlice], epics: [applianceStatusChangeListenerEpic] }]);
  store.dispatch(actions.handleApplianceStatusChange());
  const connectionStatus = { category: 'CONNECTED' } as const;
  storeList([{ macAddress, applianceTypeName, connectionStatus, unitName: 'WM' }], store.getState()).forEach((action) =>
    store.dispatch(action),
  );

  function report(values: string) {
    const parameters = Object.entries(readValues(values)).map(([parName, parNewVal]) => ({ parName, parNewVal }));
    const data = { macAddress, parameters, timestamp: new Date().toISOString() };
    eventActions({ category: 'STATUS_CHANGE', data }, store.getState()).forEach((action) => store.dispatch(action));
    vi.advanceTimersByTime(10_000);
  }

  report(before);
  const request = commandRequest(store.getState(), macAddress, 'stopProgram')!;
  store.dispatch(actions.sendApplianceCommand(request));
  sendCommand(
    request,
    () => store.getState(),
    () => of('accepted'),
  ).subscribe((action) => store.dispatch(action));
  reports.forEach(report);
  expect(selectors.getTimeoutErrorOf(store.getState(), macAddress)).toBeUndefined();
  vi.advanceTimersByTime(120_000);
  expect(selectors.getTimeoutErrorOf(store.getState(), macAddress)).toBe(told);
});
