/*
 * Follows a delayed start from the chosen program to the command: a catalogue machine and a
 * program name become a ProgramToDelay, its timing yields runs, and a run is built into a command
 * that simulated laundry behaviour carries out. The start and end that come back must equal those
 * of the run. Other cases cover the load in the summary, a repeated command, the night option, the
 * questions asked before sending, and the tariff's payload. Where the clock is passed as 0, a time
 * divided by MINUTE_MS is simply the minutes from now; the reminder cases use the real clock
 * instead.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { MINUTE_MS } from '@/app/core/durations';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { isWashing } from '@/appliances/model/ApplianceType';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { appliances } from '@/appliances/register';
import { askInTurn, CANCEL } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { commandToSend } from '@/programs/engine/model/draft/commandToSend';
import { openDraft } from '@/programs/engine/model/draft/openDraft';
import type { Machine } from '@/programs/engine/model/draft/ProgramDraft';
import { textsOf } from '@/programs/engine/model/values';
import { machineOf } from '@/programs/engine/test/machineOf';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { catalogue } from '../../../cloud/appliances/catalogue';
import { eachAlone } from '../../../cloud/appliances/definitionsFor';
import { obstacleTo } from '../../../cloud/appliances/obstacles';
import { laundryMinutes } from '../../../cloud/appliances/programMinutes';
import { behaviours } from '../../../cloud/behaviours/laundry';
import { summaryRows } from '../eco-delay/model/summaryRows';
import { buildScheduleStartCommand } from './buildScheduleStartCommand';
import { programToDelay, type ProgramToDelay } from './model/ProgramToDelay';
import { runsOf, type Run } from './model/timing';
import { scheduleQuestions } from './scheduleQuestions';
import { getSchedulePayload } from './tariff/getSchedulePayload';
import { useGoodnightChoice } from './useGoodnightChoice';

// The void discards the store, because Vitest would treat a function returned from this hook as
// its cleanup.
beforeAll(() => void createKuvStore());

const MIXED = 'PROGRAMS.WM_WD.MIXED';
const COTTON = 'PROGRAMS.WM_WD.RESISTANT_COTTON';
/**
 * Each model left here becomes a test case of its own below, so a washing appliance added to the
 * catalogue is covered without a change to this file.
 */
const models = catalogue.filter(({ id, record }) => isWashing(record.applianceTypeName) && id !== 'WM-contentsOnly');
const machineNamed = (id: string) => machineOf(models.find((model) => model.id === id)!);

/** In the format that the program's page passes on. */
const fromDetail = (machine: Machine, programName: string) => ({
  selectedCommand: commandToSend(machine, openDraft(machine, { command: { programName } })!),
});

/** The start and end of a run in the simulated appliance, in minutes from now. */
function carriedOut(id: keyof typeof behaviours, toDelay: ProgramToDelay, { delayTime }: Run) {
  // The name is split off because it selects the definitions for the check below, while the rest
  // of the payload holds the values sent.
  const { programName = '', ...payload } = buildScheduleStartCommand(
    toDelay,
    { delayTime, reason: 'ownTime' },
    {},
  ).sendCommandPayload;
  const parameters = textsOf(payload.parameters);
  // The sent values are spread last, so they win over the program's defaults, and an option that
  // wasn't sent keeps its default.
  const values = { ...mapCommandParameters(toDelay.program.parameters), ...withoutUnit(parameters) };
  // The duration is worked out from the values of the command and not taken from toDelay.timing,
  // so a wrong duration in the timing shows up as a different end.
  const minutes = toDelay.type === 'NC' ? Number(values.cycleTime) : laundryMinutes(toDelay.program, values);
  const behaviour = behaviours[id];
  const told = { ...values, remainingTimeMM: String(minutes) };
  // A behaviour that reports its own values can turn a delay until the end back into one until the
  // start. Without such a report, the delay counts as sent.
  const reported = (behaviour && 'reports' in behaviour && behaviour.reports?.(told, parameters, {})) || values;
  // The checks of the simulated cloud run on the same parameters, for an appliance that is ready,
  // so a delay outside the program's definition doesn't pass unnoticed.
  const refusal = obstacleTo({
    commandName: 'startProgram',
    state: 'ready',
    status: {},
    endsByItself: true,
    startsOver: false,
    startsLaundry: true,
    parameters,
    powerName: undefined,
    definitions: eachAlone(toDelay.machine.commands.startProgram?.[programName]?.parameters),
  });
  // The expected object below has no refusal. As toEqual ignores undefined properties, the
  // comparison holds only if obstacleTo found nothing.
  return { programName, refusal, start: Number(reported.delayTime), end: Number(reported.delayTime) + minutes };
}

test.each(models)('$id starts and ends each program when the person was told', (model) => {
  const machine = machineOf(model);
  // Programs that can't be delayed give undefined, which the empty array removes from the list.
  const waiting = Object.keys(machine.commands.startProgram ?? {}).flatMap(
    (name) => programToDelay(machine, fromDetail(machine, name)) ?? [],
  );
  // Without this check, a model with no program to delay would pass, as the loop would never run.
  expect(waiting).not.toEqual([]);
  for (const toDelay of waiting) {
    // With 0 as the present, run.start is the wait itself: a start in 30 minutes is 1,800,000 ms,
    // or 30 after the division.
    const runs = runsOf(toDelay.timing, 0);
    // The earliest and the latest run are the limits of what can be sent. Both exist, as runsOf
    // falls back on a single step if nothing else is possible.
    for (const run of [runs[0]!, runs.at(-1)!])
      expect(carriedOut(model.id, toDelay, run)).toEqual({
        programName: toDelay.selected.command.programName,
        start: run.start / MINUTE_MS,
        end: Number(run.end) / MINUTE_MS,
      });
  }
});

test.each([
  ['washes and dries', false, '6\u00A0kg'],
  ['only washes', true, '9\u00A0kg'],
])('a cheaper start of a washer-dryer that %s tells the load for that', (_, isOnlyWashing, load) => {
  const machine = machineNamed('WD-kormelPro');
  // The same program is opened both ways, so the different load can only come from isOnlyWashing.
  const draft = openDraft(machine, { command: { programName: COTTON } }, { isOnlyWashing })!;
  const toDelay = programToDelay(machine, { selectedCommand: commandToSend(machine, draft) })!;
  // The match is on the whole text, including the non-breaking space between number and unit.
  expect(summaryRows(toDelay).map(({ text }) => text)).toContain(load);
});

test('a repeated command has the new reason for its delay, and the chosen night option', () => {
  const machine = machineNamed('WM-kw63');
  // Every value here differs from what the new choice must lead to, so anything carried over from
  // the old command is noticed.
  const command = {
    programName: MIXED,
    parameters: { delayTime: '600', goodNight: '1', freshAirStatus: '1' },
    ancillaryParameters: { schedulingType: 'smartTariff', ecoDelayStart: '0' },
  };
  const toDelay = programToDelay(machine, { selectedCommand: { command } })!;
  const choice = { delayTime: 60, reason: 'ecoDelay', isGoodnight: false } as const;
  const { sendCommandPayload: sent, badWeather } = buildScheduleStartCommand(toDelay, choice, { badWeatherProp: true });
  // The delay and the night option follow the choice, 600 becoming 60 and 1 becoming 0. The choice
  // doesn't mention freshAirStatus, yet it is reset as well.
  expect(sent.parameters).toMatchObject({ delayTime: '60', goodNight: '0', freshAirStatus: '0' });
  // The two reasons exclude each other: ecoDelayStart goes from 0 to 1, and the former
  // schedulingType must be gone, not merely changed.
  expect([sent.ancillaryParameters.ecoDelayStart, sent.ancillaryParameters.schedulingType]).toEqual(['1', undefined]);
  expect(badWeather).toBe(true);
});

test.each([
  ['is offered it again for the next', 'WM-kw63', true],
  ['isn’t on a washer that can’t delay such a wash', 'WM-zeth', undefined],
])('who washed one night without a pause %s', (_, model, atNight) => {
  const machine = machineNamed(model);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [configSlice] }]);
  const { macAddress } = machine.appliance;
  // Having ignored the option once must not withdraw it, which is why the first row still expects
  // true.
  const data = { enabled: true, isIgnoredByUser: true };
  store.dispatch(configSlice.actions.storeGoodnightOptions({ macAddress, data }));
  const toDelay = programToDelay(machine, fromDetail(machine, MIXED))!;
  const choiceAt = (hour: number) => {
    // The date parts are read as local time, so the hours 23 and 12 mean the same in whichever
    // zone the test runs.
    const start = new Date(2026, 0, 10, hour).getTime();
    return valueOnce(store, () => useGoodnightChoice(toDelay, { start, end: start, delayTime: 60 })).isGoodnight;
  };
  // At noon the result is undefined on both washers and not false: the option isn't offered, which
  // differs from being declined.
  expect([choiceAt(23), choiceAt(12)]).toEqual([atNight, undefined]);
});

test.each([
  ['in time', 1, undefined, [true, 0]],
  ['after the start that it was about', 31, undefined, [false, 1]],
  ['beside an energy plan, but a second start isn’t wanted', 1, ToggleFeature.ENABLE, [false, 0]],
])('a reminder that is answered %s', async (_, minutes, toggleFeature, [isSent, reasons]) => {
  const machine = machineNamed('WM-kw63');
  const { macAddress } = machine.appliance;
  const { actions } = appliancesSlice;
  const store = createKuvStore();
  store.register([appliances, { name: 'plans', slices: [configSlice] }]);
  store.dispatch(actions.storeAppliances([machine.appliance]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands: machine.commands }));
  store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'READY' }));
  store.dispatch(configSlice.actions.storeSmartGridOptions({ macAddress, toggleFeature }));
  const toDelay = programToDelay(machine, fromDetail(machine, MIXED))!;
  // The run is reckoned from a clock that lies in the past, as if the reminder had been open for
  // that long. After 1 minute the first start is still ahead; after 31 it has gone by.
  const [run] = runsOf(toDelay.timing, Date.now() - minutes * MINUTE_MS);
  const wanted = { selected: toDelay.selected, wish: { run: run!, reason: 'ownTime' as const } };
  const asking = {
    macAddress,
    // State is read through a function, so a question sees the store as it is when its turn comes.
    getState: () => store.getState(),
    dispatch: store.dispatch,
    // Each popup closes without a choice. The first row is still sent, so nothing that needs an
    // answer may come up there; with the energy plan the same reply cancels.
    popup: () => Promise.resolve('hidden' as const),
    tellReason: vi.fn<() => void>(),
  };
  const agreed = await askInTurn(scheduleQuestions, wanted, asking, new AbortController().signal);
  // The count of reasons separates two kinds of cancelling: a start that has passed is explained
  // to the person, while a declined popup ends silently.
  expect([agreed !== CANCEL, asking.tellReason.mock.calls.length]).toEqual([isSent, reasons]);
});

test.each([
  ['WM-kw63', 240, '240'],
  ['WM-kw63', -240, '30'],
  ['WD-plovendar', 240, '390'],
])('the tariff tells %s to start in %i minutes with a delay of %s', (id, minutes, delayTime) => {
  const machine = machineNamed(id);
  // The suggested time is a moment in milliseconds, which equals a wait only because the present
  // is passed as 0 below. A negative one has already passed and ends up at the shortest delay, 30.
  const start = {
    ...fromDetail(machine, MIXED),
    suggestedTime: minutes * MINUTE_MS,
    cycleDuration: 120,
    activeAppliance: machine.appliance,
    applianceCommands: machine.commands,
  };
  // The last row expects 390 for a start in 240 minutes: the 120-minute cycle is raised to the
  // next half hour, 150, and added, as that appliance counts to the end.
  expect(getSchedulePayload(start, 0)?.sendCommandPayload).toMatchObject({
    parameters: { delayTime },
    ancillaryParameters: { ecoDelayStart: '0', schedulingType: 'smartTariff' },
  });
  expect(getSchedulePayload({ ...start, selectedCommand: null })).toBeUndefined();
});
