import type { Action } from '@reduxjs/toolkit';
import { first, interval, mergeMap, startWith } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { commandRequest } from '@/appliances/commandRequest';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import { CommandName, requestOf } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { setFunctionNotAvailable } from '../state/modalsSlice';
import { notificationsSlice } from '../state/notificationsSlice';

const { actions } = notificationsSlice;
const { sendApplianceCommand } = appliancesSlice.actions;
const { getAllApplianceTypeOptions, getAppliance, getCommandsOf, getProgramRequestOf } = appliancesSlice.selectors;

const context = { originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD, fromNotification: true };
const NO_MODE = { holidayMode: '0', intelligenceMode: '0', quickModeZ1: '0', quickModeZ2: '0' };

function send(state: AppState, macAddress: string, name: CommandName, details?: CommandDetails) {
  const request = commandRequest(state, macAddress, name, { ...details, context });
  return request ? [sendApplianceCommand(request)] : [];
}

/** Sends only these values. */
function set(state: AppState, macAddress: string, parameters: Record<string, string>) {
  const type = getAppliance(state, macAddress)?.applianceTypeName;
  if (!type) throw new Error('The appliance is unknown');
  const command = mapSendCommandPayload(
    macAddress,
    CommandName.setParameters,
    getAllApplianceTypeOptions(state)[type],
    getCommandsOf(state, macAddress)?.settings?.setParameters?.ancillaryParameters,
    parameters,
    type,
  );
  return [sendApplianceCommand({ ...requestOf(command), ...context })];
}

const LOOK_MS = 100;
const MOST_LOOKS = 150;

/**
 * Emits when the appliance's programs are loaded, which the opened dashboard requests. Also emits after a failure or a
 * timeout.
 */
const whenProgramsHaveCome = (getState: () => AppState, macAddress: string) =>
  interval(LOOK_MS).pipe(
    startWith(0),
    first(
      (look) =>
        !!getCommandsOf(getState(), macAddress) ||
        (look > 0 && getProgramRequestOf(getState(), macAddress) === 'failed') ||
        look === MOST_LOOKS,
    ),
  );

function tumble(state: AppState, macAddress: string): Action[] {
  const programs = Object.entries(getCommandsOf(state, macAddress)?.startProgram ?? {});
  const [programName, definition] = programs.find(([name]) => /\.(TUMBLING|REFRESH)$/.test(name)) ?? [];
  if (!definition) return [setFunctionNotAvailable(true)];
  return send(state, macAddress, CommandName.startProgram, { definition, programName });
}

/** Buttons that send a command. The appliance's dashboard is already open, and shows the result. */
export const commandEpics = [
  defineEpic(
    'handlerProactiveTemperatureMyHabitsTemperatureActionEpic',
    actions.handlerProactiveTemperatureMyHabitsTemperatureAction,
    'latest',
    ({ payload: { applianceId, rule } }, state) => {
      const degrees = String(rule?.output ?? '');
      return set(state, applianceId, { ...NO_MODE, ...(degrees && { tempSelZ1: degrees }) });
    },
    { failureText: 'handlerProactiveTemperatureMyHabitsTemperatureActionEpic Error' },
  ),
  defineEpic(
    'handlerProactiveTemperatureMyHabitsModeActionEpic',
    actions.handlerProactiveTemperatureMyHabitsModeAction,
    'latest',
    ({ payload: { applianceId, rule: { output: mode = '' } = {} } }, state) =>
      Object.hasOwn(NO_MODE, mode) ? set(state, applianceId, { ...NO_MODE, [mode]: '1' }) : [],
  ),
  defineEpic(
    'handleProactiveTemperatureWeatherActionEpic',
    actions.handleProactiveTemperatureWeatherAction,
    'latest',
    ({ payload }, state) => set(state, payload.applianceId, { ...NO_MODE, quickModeZ1: '1' }),
  ),
  defineEpic('openDoorEndCycleDWEpic', actions.openDoorEndCycleDw, 'latest', ({ payload }, state) =>
    set(state, payload.applianceId, { openDoor: '1' }),
  ),
  defineEpic('startEndPreheatingEpic', actions.startEndPreheating, 'latest', ({ payload }, state) =>
    set(state, payload.applianceId, { preheatStatus: '0' }),
  ),
  defineEpic('stopProgramEpic', actions.stopProgram, 'latest', ({ payload }, state) =>
    send(state, payload.applianceId, CommandName.stopProgram),
  ),
  defineEpic('resumeProgramEpic', actions.resumeProgram, 'latest', ({ payload }, state) =>
    send(state, payload.applianceId, CommandName.resumeProgram),
  ),
  defineEpic('startTumbling', actions.startTumbling, 'latest', ({ payload: { applianceId } }, _, getState) =>
    untilSessionEnds(whenProgramsHaveCome(getState, applianceId).pipe(mergeMap(() => tumble(getState(), applianceId)))),
  ),
];
