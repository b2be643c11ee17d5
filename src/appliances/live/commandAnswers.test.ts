/*
 * Checks when a command's receipt alone ends the wait for an appliance's answer. Each case stores
 * one appliance with its reported values, sends it a command and feeds an EXECUTED_COMMAND event
 * through eventActions, which reaches receiptAnswers. The command must stay under way unless the
 * receipt belongs to it, reports success and the command changes nothing.
 */
import { afterEach, expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { readValues } from '../catalogue/readValues';
import { commandRequest } from '../commandRequest';
import { appliancesSlice } from '../state/appliancesSlice';
import { storeList } from '../storeList';
import { ApplianceStatusHandlerService } from './ApplianceStatusHandlerService';
import { eventActions } from './eventActions';

const { actions, selectors } = appliancesSlice;
const macAddress = 'mine';

// The event also goes to this singleton, which keeps statuses by address. All cases use the same
// address, so one case's status would otherwise carry over into the next.
afterEach(() => ApplianceStatusHandlerService.destroyInstance());

const cooling = 'onOffStatus=1 machMode=1 tempSel=24';

// With 24 reported, sending tempSel=24 settles on the receipt, while 21 still awaits a report. A
// numeric result code 0 counts like '0', since it's compared as text.
test.each([
  ['AC', cooling, 'startProgram', `${cooling} unreported=1`, {}, false],
  ['AC', cooling, 'startProgram', 'onOffStatus=1 machMode=1 tempSel=21', {}, true],
  ['AC', cooling, 'startProgram', cooling, { resultCode: '1' }, true],
  ['AC', cooling, 'startProgram', cooling, { transactionId: 'earlier' }, true],
  ['AC', cooling, 'startProgram', cooling, { resultCode: 0 }, false],
  ['AC', 'onOffStatus=0 machMode=1', 'stopProgram', 'onOffStatus=0', {}, false],
  ['HO', 'onOffStatus=1 windSpeed=2', 'setParameters', 'windSpeed=2', {}, false],
  ['REF', 'quickModeZ1=1', 'startProgram', 'quickModeZ1=1', {}, false],
  ['OV', 'machMode=2 tempSel=170', 'setParameters', 'tempSel=170', {}, false],
  // These appliances haven't reported yet that they are running or have stopped.
  ['OV', 'machMode=1 tempSel=170', 'startProgram', 'tempSel=170', {}, true],
  ['DW', 'machMode=2', 'pauseProgram', 'pause=1', {}, true],
  ['IH', 'prCodeZ1=0 powerZ1=0', 'startProgram', 'prCode=5', {}, true],
  ['IH', 'prCodeZ1=5 powerZ1=4', 'stopProgram', 'onOffStatus=0', {}, true],
] as const)(
  '%s with %s gives its receipt for %s %s %j',
  (applianceTypeName, status, commandName, sent, odd, isAwaited) => {
    const store = createKuvStore();
    store.register([{ name: 'appliances', slices: [appliancesSlice] }]);
    const lastUpdate = '2026-01-01T00:00:00Z';
    const reported = Object.entries(readValues(status)).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]);
    const lastShadow = { parameters: Object.fromEntries(reported) };
    for (const action of storeList([{ macAddress, applianceTypeName, lastShadow }], store.getState()))
      store.dispatch(action);
    const request = commandRequest(store.getState(), macAddress, commandName)!;
    // The row's values replace the built ones, but the transaction id stays, because the receipt
    // has to repeat it.
    const sendCommandPayload = { ...request.sendCommandPayload, parameters: readValues(sent) };
    store.dispatch(actions.sendApplianceCommand({ ...request, sendCommandPayload }));

    // Spread last, so that a row can override the matching id or the successful result.
    const data = { macAddress, transactionId: sendCommandPayload.transactionId, resultCode: '0', ...odd };
    for (const action of eventActions({ category: 'EXECUTED_COMMAND', data }, store.getState())) store.dispatch(action);
    expect(!!selectors.getCommandUnderWayOf(store.getState(), macAddress)).toBe(isAwaited);
  },
);
