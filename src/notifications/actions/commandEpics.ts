/*
 * Turns presses of notice buttons into commands for an appliance. Stopping and resuming build
 * their request from the state at hand through `send`. Changed parameters and tumbling go through
 * `withPrograms`, which first waits for the appliance's programs and reads the state only then.
 * What comes out is a list of actions: the command itself, a flag or notice that tells why it
 * can't be sent, or nothing.
 */
import type { Action } from '@reduxjs/toolkit';
import { mergeMap, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { commandRequest } from '@/appliances/commandRequest';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import { CommandName, requestOf } from '@/appliances/model/CommandPayload';
import { MachineMode } from '@/appliances/model/machineModes';
import { whenProgramsHaveCome } from '@/appliances/start/whenProgramsHaveCome';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { setFunctionNotAvailable } from '../state/modalsSlice';
import type { OfAppliance } from '../state/noticeRequests';
import { notificationsSlice } from '../state/notificationsSlice';

const { actions } = notificationsSlice;
const { storeActiveNotification } = actions;
const { sendApplianceCommand } = appliancesSlice.actions;
const { getAllApplianceTypeOptions, getAppliance, getCommandsOf } = appliancesSlice.selectors;

/**
 * Goes along with the commands of both `send` and `set`. Both put it last, so nothing given before
 * it can replace it.
 */
const context = { originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD, fromNotification: true };
/**
 * Spread before the mode that is wanted, so that one ends up as '1' and the rest are switched off
 * in the same command. With `quickModeZ1: '1'` after it, the other three stay '0'. Its keys also
 * serve as the list of modes that a habit rule may name: an output that isn't among them, or a
 * missing one, sends nothing.
 */
const NO_MODE = { holidayMode: '0', intelligenceMode: '0', quickModeZ1: '0', quickModeZ2: '0' };

/**
 * Details are spread after the unit, so a unit among them would win. If no request can be built
 * from the state, the list is empty and nothing is dispatched.
 */
function send(state: AppState, { applianceId, unit }: OfAppliance, name: CommandName, details?: CommandDetails) {
  const request = commandRequest(state, applianceId, name, { unit, ...details, context });
  return request ? [sendApplianceCommand(request)] : [];
}

/**
 * Waits for the appliance's programs and settings: the notice may have started the app. One tick later, as the opened
 * dashboard requests them too.
 */
const withPrograms = (applianceId: string, act: () => Action[]) =>
  untilSessionEnds(
    timer(0).pipe(
      mergeMap(() => whenProgramsHaveCome(applianceId)),
      mergeMap((programs) => (programs ? act() : [setFunctionNotAvailable(true)])),
    ),
  );

/** Sends only these values. */
function set(getState: () => AppState, macAddress: string, parameters: Record<string, string>) {
  // The state is read inside the callback, after the wait. Read before it, the type options and
  // commands that have just come would be missing.
  return withPrograms(macAddress, () => {
    const state = getState();
    const type = getAppliance(state, macAddress)?.applianceTypeName;
    // Thrown inside `mergeMap`, this becomes an error of the stream, and no command is sent.
    if (!type) throw new Error('The appliance is unknown');
    // The new values are mapped together with the ancillary parameters that the appliance's own
    // `setParameters` command defines; these may be undefined.
    const command = mapSendCommandPayload(
      macAddress,
      CommandName.setParameters,
      getAllApplianceTypeOptions(state)[type],
      getCommandsOf(state, macAddress)?.settings?.setParameters?.ancillaryParameters,
      parameters,
      type,
    );
    return [sendApplianceCommand({ ...requestOf(command), ...context })];
  });
}

/** Only while the finished load is still in the dryer: the next one would be started with it. */
function tumble(state: AppState, dryer: OfAppliance): Action[] {
  // If the appliance or its shadow is unknown, the mode below is undefined. That differs from the
  // end mode, so the notice is shown and no program is started.
  const values = getAppliance(state, dryer.applianceId)?.lastShadow?.parameters;
  // The unit is a prefix of the parameter's name: a unit 'X' reads `XmachMode`, and without a unit
  // it's plain `machMode`.
  if (values?.[`${dryer.unit ?? ''}machMode`]?.parNewVal !== MachineMode.END_MODE)
    return [storeActiveNotification({ type: 'NOT_TUMBLING', message: 'NOTICES.END_CYCLE.NOT_TUMBLING' })];
  // Without commands this is an empty list, so nothing is found and the person is told that the
  // function isn't available.
  const programs = Object.entries(getCommandsOf(state, dryer.applianceId)?.startProgram ?? {});
  // The name has to end in one of the two words after a dot: 'A.TUMBLING' fits, 'A.TUMBLING_B'
  // doesn't. If several fit, the first in the order of the commands is taken. The empty array lets
  // the destructuring work when none does.
  const [programName, definition] = programs.find(([name]) => /\.(TUMBLING|REFRESH)$/.test(name)) ?? [];
  if (!definition) return [setFunctionNotAvailable(true)];
  return send(state, dryer, CommandName.startProgram, { definition, programName });
}

/** Buttons that send a command. The appliance's dashboard is already open, and shows the result. */
export const commandEpics = [
  defineEpic(
    'handlerProactiveTemperatureMyHabitsTemperatureActionEpic',
    actions.handlerProactiveTemperatureMyHabitsTemperatureAction,
    'latest',
    ({ payload: { applianceId, rule } }, _, getState) => {
      // An output of 0 becomes '0', which is a truthy string, so it's still sent. A missing output
      // becomes '', and spreading that adds no key: the modes are then switched off and the
      // temperature is left out.
      const degrees = String(rule?.output ?? '');
      return set(getState, applianceId, { ...NO_MODE, ...(degrees && { tempSelZ1: degrees }) });
    },
    { failureText: 'handlerProactiveTemperatureMyHabitsTemperatureActionEpic Error' },
  ),
  defineEpic(
    'handlerProactiveTemperatureMyHabitsModeActionEpic',
    actions.handlerProactiveTemperatureMyHabitsModeAction,
    'latest',
    ({ payload: { applianceId, rule: { output: mode = '' } = {} } }, _, getState) =>
      Object.hasOwn(NO_MODE, mode) ? set(getState, applianceId, { ...NO_MODE, [mode]: '1' }) : [],
  ),
  defineEpic(
    'handleProactiveTemperatureWeatherActionEpic',
    actions.handleProactiveTemperatureWeatherAction,
    'latest',
    ({ payload }, _, getState) => set(getState, payload.applianceId, { ...NO_MODE, quickModeZ1: '1' }),
  ),
  defineEpic('openDoorEndCycleDWEpic', actions.openDoorEndCycleDw, 'latest', ({ payload }, _, getState) =>
    set(getState, payload.applianceId, { openDoor: '1' }),
  ),
  defineEpic('startEndPreheatingEpic', actions.startEndPreheating, 'latest', ({ payload }, _, getState) =>
    set(getState, payload.applianceId, { preheatStatus: '0' }),
  ),
  defineEpic('stopProgramEpic', actions.stopProgram, 'latest', ({ payload }, state) =>
    send(state, payload, CommandName.stopProgram),
  ),
  defineEpic('resumeProgramEpic', actions.resumeProgram, 'latest', ({ payload }, state) =>
    send(state, payload, CommandName.resumeProgram),
  ),
  defineEpic('startTumbling', actions.startTumbling, 'latest', ({ payload }, _, getState) =>
    withPrograms(payload.applianceId, () => tumble(getState(), payload)),
  ),
];
