/*
 * Turns requests to command an appliance into calls to the cloud, and decides what becomes of a
 * command that the person sends again. New commands pass through `sendCommand` and `postInTurn`. A
 * repeated one is first checked against fresh news and the clock, then goes back into the same two
 * send actions with a new stamp, or ends as a stored failure or an opened page. Changes to an
 * appliance's own parameters take a separate way through `requestEpic`, which stores the answer.
 */
import type { Action } from '@reduxjs/toolkit';
import { from, map, mergeMap, tap } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { timeOf } from '@/app/core/timeOf';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { httpClients } from '@/services/httpClients';
import { isForFormerRun } from './commandOutcomeEpics';
import { commandStamp } from './mapSendCommandPayload';
import { mapApplianceAttributes } from './model/ApplianceCommands';
import { isMW, isOV, isTD } from './model/ApplianceType';
import { CommandName, isDelayedStart, requestOf, type SendCommandRequest } from './model/CommandPayload';
import { isOutdatedStart } from './model/isOutdatedStart';
import { hasTrait } from './model/laundryTraits';
import { isUrgent } from './model/optimisticStatus';
import { countsOnHotOven, HEAT_MS } from './model/preheats';
import { postInTurn } from './postInTurn';
import { startTimerForEndPreheatOV } from './preheatTimer';
import { sendCommand } from './sendCommand';
import { isStillExpected } from './start/isStillExpected';
import { withDelayLeft } from './start/model/withDelayLeft';
import { areNewsDue, whenNewsHaveCome } from './start/whenNewsHaveCome';
import { appliancesSlice } from './state/appliancesSlice';
import { demoSlice } from './state/demoSlice';

/**
 * Shared by the request that switches this loader on and by `onFailure`, which switches it off, so
 * both must use the same name.
 */
const PARAMETERS_LOADER = 'updateParametersLoading';

const { actions, selectors } = appliancesSlice;
const client = httpClients.appliancesMicroService;

/** Starts the cloud's timer that notifies the person when the oven is hot, for ovens that can't report it. */
function startPreheatTimer(request: SendCommandRequest, state: AppState) {
  // The timer is only asked for with the facts it depends on: demo mode, an oven, a start without
  // delay and a manual preheat type. `startTimerForEndPreheatOV` weighs them.
  const { applianceMacAddress: macAddress, commandName, sendCommandPayload } = request;
  const attributes = mapApplianceAttributes(selectors.getCommandsOf(state, macAddress)?.applianceModel?.attributes);
  // Subscribed on its own, apart from the command's stream: the command doesn't wait for the
  // timer, and ending that stream doesn't cancel it.
  startTimerForEndPreheatOV(
    demoSlice.selectors.getIsDemoMode(state),
    isOV(selectors.getAppliance(state, macAddress)?.applianceTypeName),
    commandName === CommandName.startProgram && !isDelayedStart(sendCommandPayload),
    attributes.preheatType === 'manual',
    sendCommandPayload,
  ).subscribe();
}

/** Sends the command that has failed once more, or opens the page for another start if its time has passed. */
function sendAgain(macAddress: string, state: AppState): Action[] {
  // The last request and the failed command are read separately, because a later command may have
  // replaced the request while the failure is still stored. Without either of them nothing is
  // sent.
  const last = selectors.getLastRequestOf(state, macAddress);
  const sent = selectors.getFailedCommandOf(state, macAddress);
  if (!last || !sent) return [];
  // The one that has failed may have been followed by others.
  const { request, isMultilevel } =
    sent === last.request.sendCommandPayload
      ? last
      : { request: requestOf(sent), isMultilevel: !!sent.ancillaryParameters?.multiLevelRecipes };
  // May be undefined if the appliance has been removed meanwhile, hence the optional access below.
  const appliance = selectors.getAppliance(state, macAddress);
  // A start whose time has passed isn't sent. The old failure is dropped first and the same
  // command is then stored with the problem `START_OUTDATED`, so that the person is told the new
  // reason.
  if (isOutdatedStart(sent, appliance))
    return [
      actions.storeApplianceTimeoutError({ macAddress }),
      actions.storeCommandFailure({ macAddress, command: sent, problem: 'START_OUTDATED' }),
    ];
  const { series, applianceTypeName } = appliance ?? {};
  // A command without a program name looks up an empty key and normally finds no program. The
  // checks below then work without a definition.
  const program = selectors.getCommandsOf(state, macAddress)?.startProgram?.[sent.programName ?? ''];
  // The oven counts as hot while less than `HEAT_MS` has gone by since its last activity ended.
  const isHot = Date.now() - timeOf(appliance?.lastActivity?.activityEnded) < HEAT_MS;
  // Only matters for a recipe step that relies on the heat of the step before. Other commands are
  // sent however long ago the oven was used.
  const hasCooledDown = countsOnHotOven(sent, program) && !isHot;
  // The delay was chosen when the command was first sent, so the time that has passed since must
  // come off it. For series that delay their end it's counted to the end of the program, except on
  // appliances of type TD. No command comes back if it can't be adjusted.
  const command = withDelayLeft(sent, {
    definitions: program?.parameters,
    countsToEnd: !isTD(applianceTypeName) && hasTrait(series, 'delaysItsEnd'),
    now: Date.now(),
  });
  if (!command || hasCooledDown) {
    // The page would be about another appliance, if that has been opened while this one was awaited.
    if (selectors.getActiveApplianceId(state) !== macAddress) return [];
    // The order of these cases matters: a cooled oven leads to the recipe even if the request was
    // multilevel, and multilevel comes before the general page for ovens and microwaves.
    if (hasCooledDown) NavigationService.navigate(Screen.RecipeDetail, { id: sent.recipeId });
    else if (isMultilevel) NavigationService.navigate('MultilevelCookingProgramsDetails');
    else if (isOV(applianceTypeName) || isMW(applianceTypeName))
      NavigationService.navigate(Screen.ScheduleProgram, { finalPayload: request });
    else NavigationService.navigate(Screen.NewScheduleProgram, { selectedCommand: { command: sent } });
    // The person now chooses anew on the page that was opened, so the old failure is dropped and
    // nothing is sent.
    return [actions.storeApplianceTimeoutError({ macAddress })];
  }
  // Multilevel recipes have their own endpoint, so the repeat must take the same road as the first
  // attempt.
  const send = isMultilevel ? actions.sendApplianceCommandMultilevel : actions.sendApplianceCommand;
  // The new stamp is spread last to replace the old one. With the old stamp the repeat would look
  // as old as the failed command wherever stamps are compared.
  return [send({ ...request, sendCommandPayload: { ...command, ...commandStamp(macAddress) } })];
}

/**
 * The two send epics differ in what they post: the plain one takes the command that `postInTurn`
 * hands back, falling back to its own, while the multilevel one posts its own and asks for the
 * preheat timer once an answer has come.
 */
export const commandEpics = [
  defineEpic('sendApplianceCommandEpic', actions.sendApplianceCommand, 'sideBySide', ({ payload }, _, getState) =>
    sendCommand(payload, getState, (command, context) =>
      postInTurn([command], ([posted = command]) => client.sendCommand(posted, context)),
    ),
  ),

  defineEpic(
    'sendApplianceCommandMultilevel',
    actions.sendApplianceCommandMultilevel,
    'sideBySide',
    ({ payload }, state, getState) =>
      sendCommand(payload, getState, (command) =>
        postInTurn([command], () => client.sendCommandMultilevel(command)).pipe(
          tap(() => startPreheatTimer(payload, state)),
        ),
      ),
  ),

  defineEpic(
    'sendApplianceLastCommand',
    actions.sendApplianceLastCommand,
    'sideBySide',
    ({ payload: macAddress }, state, getState) => {
      const sent = selectors.getFailedCommandOf(state, macAddress);
      // An urgent command, such as a stop, doesn't wait for news, and neither does any other when
      // no news are due.
      if (!sent || isUrgent(sent.commandName) || !areNewsDue(state)) return sendAgain(macAddress, state);
      // Taken before the wait, so that `isStillExpected` judges from the press of the button and
      // not from the arrival of the news.
      const pressedAt = Date.now();
      return from(whenNewsHaveCome()).pipe(
        mergeMap(() => {
          // The state handed to the epic dates from before the wait, so everything below reads
          // this newer one.
          const now = getState();
          const problem = selectors.getCommandProblemOf(now, macAddress);
          // The news may tell that the appliance has obeyed after all.
          const isDue = problem && !isForFormerRun(now, macAddress);
          // Compared by identity: if another failure has been stored during the wait, this press
          // no longer concerns it and does nothing.
          if (!isDue || selectors.getFailedCommandOf(now, macAddress) !== sent) return [];
          // Switching off is repeated even when the person may no longer expect it. Anything else
          // that comes too late is put before them again, as a copy, since `claimFailure`
          // remembers objects and would keep silent about the same one.
          const switchesOff = sent.parameters?.onOffStatus === '0';
          if (switchesOff || isStillExpected(pressedAt)) return sendAgain(macAddress, now);
          // As a new failure, which is told again: a popup with "Send again" has closed.
          return [actions.storeCommandFailure({ macAddress, problem, command: { ...sent } })];
        }),
      );
    },
  ),

  requestEpic('updateApplianceParametersEpic', {
    on: actions.updateApplianceParameters,
    order: 'inTurn',
    call: ({ macAddress, ...payload }, state) => {
      // Without an address the change is meant for the open appliance. If there is none either, no
      // request is made.
      const target = macAddress ?? selectors.getActiveApplianceId(state);
      // The address is added to the answer, so that the update reaches this appliance even if
      // another has been opened since.
      return target === null
        ? undefined
        : client
            .updateApplianceParameters({ macAddress: target, payload })
            .pipe(map(({ status, data }) => ({ status, data: { macAddress: target, ...data.payload } })));
    },
    store: (updated) => actions.updateAppliance(updated),
    loader: PARAMETERS_LOADER,
    loaderStays: 2000,
    failureText: '[updateApplianceParameters] error',
    onFailure: () => [
      loadersSlice.actions.setLoader({ loaderName: PARAMETERS_LOADER, value: false }),
      actions.setHttpError(true),
    ],
  }),
];
