/*
 * Runs the command's thunk against a real store with a fake clock and checks when it resolves, and
 * to what. Each case is a list of store events that stand for what the appliance or the connection
 * does. The promise must stay open until the last event, or until the timeout where no event
 * settles it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import type { CommandProblem } from '@/appliances/model/commandProblems';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { commandAnswer } from './useCommandAnswer';

const { addAppliance, sendApplianceCommand, commandAccepted, commandAnswered, commandFailed, storeCommandFailure } =
  appliancesSlice.actions;
const { storeApplianceTimeoutError } = appliancesSlice.actions;

const macAddress = 'a';
/**
 * Failures are matched to this very object, so a copy with the same content counts as another
 * command. The wanted "24" is later reported as "24.00", which has to count as the same value.
 */
const command = { macAddress, transactionId: '1', parameters: { tempSel: '24' } as object } as CommandPayload;

let store: KuvStore;
/**
 * Moves on with every report, so that each carries a later `lastUpdate` than the one before.
 */
let minute = 0;
/**
 * Stores the reported value and then marks the command as answered, in that order.
 */
function report(parNewVal: string) {
  const lastUpdate = new Date(2026, 2, 9, 10, minute++).toISOString();
  const lastShadow = { parameters: { tempSel: { parNewVal, lastUpdate } } };
  store.dispatch(addAppliance({ macAddress, applianceTypeName: 'HW', lastShadow }));
  store.dispatch(commandAnswered(macAddress));
}
function fail(problem: CommandProblem) {
  store.dispatch(commandFailed({ macAddress, command, problem }));
  store.dispatch(storeCommandFailure({ macAddress, command, problem }));
}

// The first report of "22.00" gives the command a known value to differ from. Without it there
// would be no awaited change, and an accepted command could count as taken without any report.
beforeEach(() => {
  vi.useFakeTimers();
  store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  report('22.00');
  return () => vi.useRealTimers();
});

const accept = () => store.dispatch(commandAccepted({ macAddress, command }));
/**
 * A lost answer doesn't settle anything: the command may have arrived, so a later report can still
 * make it true.
 */
const lose = () => fail('COMMAND_UNCONFIRMED');
/** An earlier one that had hung until now. */
const refuseOther = () =>
  store.dispatch(storeCommandFailure({ macAddress, command: { ...command }, problem: 'COMMAND_REFUSED' }));
/** It's told only now. */
function ignoreStop() {
  // A different transaction and a different object, so its failure must not be taken for that of
  // the command under test.
  const stop = { ...command, transactionId: '0', commandName: 'stopProgram' } as const;
  store.dispatch(storeApplianceTimeoutError({ macAddress, command: stop, error: 'COMMAND_NOT_RECEIVED' }));
}

// The last column is the expected answer: true for taken, false for not carried out, null for
// still unknown when time is up.
test.each([
  ['is accepted and reported, in the appliance’s own spelling', [accept, () => report('24.00')], true],
  ['is accepted, and never reported', [accept, () => report('22.00')], null],
  ['is taken after another one was refused', [refuseOther, accept, () => report('24.00')], true],
  ['is refused', [() => fail('COMMAND_REFUSED')], false],
  ['is refused after a stop was ignored', [ignoreStop, () => fail('COMMAND_REFUSED')], false],
  ['is reported although its answer was lost', [lose, () => report('24.00')], true],
  ['may have arrived', [lose], null],
])('a command that %s', async (_, steps, isTaken) => {
  const told = vi.fn<(answer: unknown) => void>();
  const send = () =>
    void store.dispatch(
      sendApplianceCommand({
        commandName: 'setParameters',
        sendCommandPayload: command,
        applianceMacAddress: macAddress,
      }),
    );
  void store.dispatch(commandAnswer(macAddress, send)).then(told);
  // Events come two seconds apart, and none but the last may settle the answer.
  for (const step of steps) {
    await vi.advanceTimersByTimeAsync(2000);
    expect(told).not.toHaveBeenCalled();
    step();
  }
  // An unknown outcome needs the full wait of ten seconds. After a lost answer at 2 s, the clock
  // therefore runs on to 12 s before null is expected. Otherwise advancing by 0 only lets pending
  // promises finish.
  await vi.advanceTimersByTimeAsync(isTaken === null ? 10_000 : 0);
  expect(told).toHaveBeenCalledWith(isTaken);
});
