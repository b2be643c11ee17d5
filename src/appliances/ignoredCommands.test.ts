/*
 * Checks when a command counts as ignored by the appliance. Each row builds a real store with the
 * status epic, reports a status, sends commands whose request is answered at once, and then plays
 * further reports through the same path as live messages. The error is read twice: right after the
 * reports, when there must be none yet, and two minutes later, when it must equal the row's last
 * column. The clock is fake, so the order of reports, commands and waiting decides the outcome.
 */
import { of } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { readValues } from './catalogue/readValues';
import { commandRequest } from './commandRequest';
import { ApplianceStatusHandlerService } from './live/ApplianceStatusHandlerService';
import { eventActions } from './live/eventActions';
import { applianceStatusChangeListenerEpic } from './live/statusEpics';
import type { ApplianceType } from './model/ApplianceType';
import type { CommandName } from './model/CommandPayload';
import { sendCommand } from './sendCommand';
import { appliancesSlice } from './state/appliancesSlice';
import { storeList } from './storeList';

const { actions, selectors } = appliancesSlice;
const macAddress = 'mine';
const IGNORED = 'COMMAND_NOT_RECEIVED';

// The handler is a shared instance and the rows use the same MAC address, so it's dropped before
// the next row starts.
afterEach(() => {
  ApplianceStatusHandlerService.destroyInstance();
  vi.useRealTimers();
});

/**
 * The const assertion keeps the literal types, which the table needs for its CommandName column.
 */
const [START, PAUSE, RESUME, STOP] = ['startProgram', 'pauseProgram', 'resumeProgram', 'stopProgram'] as const;

// The columns are the type, the values before, the commands, the reports after them and the
// expected error; a missing error means undefined. In the first row a washer with machMode=2 is
// told to stop and reports only a remaining time and a phase, so the error comes. In the second it
// reports machMode=1, so there's none.
test.each<[ApplianceType, string, CommandName[], string[], string?]>([
  ['WM', 'machMode=2', [STOP], ['remainingTimeMM=39 prPhase=4'], IGNORED],
  ['WM', 'machMode=2', [STOP], ['machMode=1']],
  // It was away, and repeats its status.
  ['WM', 'machMode=2', [STOP], ['machMode=2'], IGNORED],
  // The next program has been started at the panel.
  ['WM', 'machMode=2', [STOP], ['machMode=1', 'machMode=2']],
  ['WM', 'machMode=2', [PAUSE], ['machMode=3', 'machMode=2']],
  ['WM', 'machMode=2', [PAUSE, STOP], ['machMode=3'], IGNORED],
  ['WM', 'machMode=3', [RESUME], ['machMode=3'], IGNORED],
  ['WM', 'machMode=3', [RESUME, PAUSE], ['machMode=2', 'machMode=3']],
  // A fault that doesn't keep it from cleaning.
  ['RVC', 'machMode=4 errors=04', [RESUME], ['machMode=1']],
  ['RVC', 'machMode=4', [RESUME], ['batteryLevel=50'], IGNORED],
  ['TD', 'machMode=5', [STOP], ['machMode=2'], IGNORED],
  // Some only report a program's phase.
  ['WM', 'machMode=1 prPhase=4', [STOP], ['remainingTimeMM=39'], IGNORED],
  ['WM', 'machMode=1 prPhase=4', [STOP], ['prPhase=0']],
  ['LC', 'WMmachMode=1 TDmachMode=3', [RESUME], ['TDmachMode=1 TDprPhase=2']],
  ['OV', 'machMode=2', [STOP], ['temp=120'], IGNORED],
  ['MW', 'machMode=2', [STOP], ['remainingTimeMM=1'], IGNORED],
  ['IH', 'prCodeZ2=5 powerZ2=4', [STOP], ['remainingTimeMMZ2=9'], IGNORED],
  ['IH', 'prCodeZ2=5 powerZ2=4', [STOP], ['prCodeZ2=0 powerZ2=0']],
  ['AC', 'onOffStatus=1 machMode=1', [STOP], ['tempIndoor=23'], IGNORED],
  ['AC', 'onOffStatus=1 machMode=1', [STOP], ['onOffStatus=0']],
  // The dryer of a laundry centre is stopped while its washer is in sight.
  ['LC', 'WMmachMode=1 TDmachMode=2', [STOP], ['TDremainingTimeMM=39'], IGNORED],
  ['LC', 'WMmachMode=1 TDmachMode=2', [STOP], ['TDmachMode=1']],
  // Nothing was running that could be stopped.
  ['AC', 'onOffStatus=0 machMode=1', [STOP], ['tempIndoor=23']],
  ['WM', 'machMode=1', [START], ['remainingTimeMM=39'], IGNORED],
  ['OV', 'machMode=7', [START], ['temp=30'], IGNORED],
  ['KT', 'machMode=1', [START], ['temp=30'], IGNORED],
  ['AC', 'onOffStatus=0 machMode=1', [START], ['tempIndoor=23'], IGNORED],
  ['AC', 'onOffStatus=0 machMode=1', [START], ['onOffStatus=1']],
  ['WH', 'onOffStatus=0', [START], ['temp=40'], IGNORED],
  // This series cools, whatever it reports.
  ['WC', 'onOffStatus=0', [START], ['tempSel=7']],
  ['WM', 'machMode=1', [START], ['temp=30', 'machMode=2']],
  // It may have run unseen.
  ['WM', 'machMode=1', [START], ['machMode=1']],
  ['OV', 'machMode=1 onOffStatus=0', [START, STOP, STOP], ['machMode=2 onOffStatus=1'], IGNORED],
  ['OV', 'machMode=1 onOffStatus=0', [START, STOP], ['machMode=2 onOffStatus=1', 'machMode=1']],
])('%s with %s is sent %j, and reports %j', (applianceTypeName, before, commands, reports, told) => {
  // Installed before the store exists, so that the timers set from here on and the timestamps in
  // `report` follow the same fake clock.
  vi.useFakeTimers();
  const store = createKuvStore();
  store.register([{ name: 'appliances', slices: [appliancesSlice], epics: [applianceStatusChangeListenerEpic] }]);
  store.dispatch(actions.handleApplianceStatusChange());
  const connectionStatus = { category: 'CONNECTED' } as const;
  // Type aside, the rows share this record. Its unitName puts the washer of a laundry centre in
  // sight, also in the rows about the dryer.
  const listed = { macAddress, applianceTypeName, connectionStatus, unitName: 'WM', series: '562Rank8' } as const;
  storeList([listed], store.getState()).forEach((action) => store.dispatch(action));

  function report(values: string) {
    const parameters = Object.entries(readValues(values)).map(([parName, parNewVal]) => ({ parName, parNewVal }));
    const data = { macAddress, parameters, timestamp: new Date().toISOString() };
    eventActions({ category: 'STATUS_CHANGE', data }, store.getState()).forEach((action) => store.dispatch(action));
    // Time passes after each message, so the next one has a later timestamp. Two reports take 20
    // seconds.
    vi.advanceTimersByTime(10_000);
  }

  report(before);
  // No time passes between the commands of a row: a pause and a stop are sent at the same fake
  // moment.
  for (const commandName of commands) {
    const definition = commandName === START ? { parameters: {} } : undefined;
    const request = commandRequest(store.getState(), macAddress, commandName, { definition })!;
    store.dispatch(actions.sendApplianceCommand(request));
    // The last argument stands in for the request to the cloud and accepts at once, so an error
    // can only come from what the appliance reports.
    sendCommand(
      request,
      () => store.getState(),
      () => of('accepted'),
    ).subscribe((action) => store.dispatch(action));
  }
  reports.forEach(report);
  // The error must not come early: at this point 10 seconds have passed since the commands for a
  // row with one report, 20 for a row with two.
  expect(selectors.getTimeoutErrorOf(store.getState(), macAddress)).toBeUndefined();
  vi.advanceTimersByTime(120_000);
  expect(selectors.getTimeoutErrorOf(store.getState(), macAddress)).toBe(told);
});
