import type { Action } from '@reduxjs/toolkit';
import { distinctUntilChanged, from, fromEventPattern, map, skip, startWith, switchMap, tap, timer } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { MINUTE_MS } from '@/app/core/durations';
import { sessionStarted } from '@/app/core/session';
import { onSpeak, translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { HttpService } from '@/services/HttpService';
import { liveSlice } from '../live/state/liveSlice';
import type { Appliance } from '../model/Appliance';
import { isLC } from '../model/ApplianceType';
import { SendCommandOrigin, type CommandName, type CommandPayload } from '../model/CommandPayload';
import { withoutUnit } from '../model/laundryUnits';
import { getInverter } from '../state/applianceFacts';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import type { DemoProgramsService } from './DemoProgramsService';
import { demoStarts } from './demoStarts';
import { demoUserProfile } from './demoUserProfile';

type Take = (service: DemoProgramsService, command: CommandPayload, appliance: Appliance) => void;

/** Removes the unit's prefix from the parameters, since the messages add it. */
const ownNames = (parameters: CommandPayload['parameters'] = {}, { applianceTypeName }: Appliance) =>
  isLC(applianceTypeName) ? withoutUnit(parameters) : parameters;

const takes: Partial<Record<CommandName, Take>> = {
  startProgram: (service, { transactionId, programName, parameters, ancillaryParameters, attributes }, appliance) =>
    service.startProgram(
      transactionId,
      appliance,
      programName,
      ownNames(parameters, appliance),
      ancillaryParameters?.programType as string | undefined,
      attributes?.origin === SendCommandOrigin.FavoriteProgram,
    ),
  stopProgram: (service, { transactionId }, appliance) => service.stopProgram(transactionId, appliance),
  pauseProgram: (service, { transactionId }, appliance) => service.pauseWashProgram(transactionId, appliance),
  resumeProgram: (service, { transactionId }, appliance) => service.resumeWashProgram(transactionId, appliance),
  setParameters: (service, { transactionId, parameters }, appliance) =>
    service.setParameters(transactionId, appliance, parameters),
};

const { sendApplianceCommand, sendApplianceCommandMultilevel } = appliancesSlice.actions;
const { readAgain } = liveSlice.actions;

export const demoEpics = [
  /**
   * Keeps HttpService in sync with the store's demo flag: the clients read the former, screens and epics the latter.
   */
  defineEpic<Action>('demoFlag', [demoSlice.actions.setDemo, clearRedux], 'latest', (_, state) => {
    HttpService.getInstance().setIsDemoMode(demoSlice.selectors.getIsDemoMode(state));
  }),

  /** Runs at each start of a session, so also after a restart. */
  defineEpic('demoPerson', sessionStarted, 'latest', (_, state) =>
    demoSlice.selectors.getIsDemoMode(state) ? [authSlice.actions.setUserInfoData(demoUserProfile)] : [],
  ),

  /**
   * The names of the demo's appliances are translated when they are listed, so a language that was loaded later needs a
   * new list. A name is compared, as each list itself loads the texts again.
   */
  defineEpic('demoNames', sessionStarted, 'latest', (_, state) => {
    if (!demoSlice.selectors.getIsDemoMode(state)) return [];
    const name = () => translate('WD.name');
    const names = fromEventPattern(onSpeak, (_listener, stop: () => void) => stop()).pipe(map(name), startWith(name()));
    return untilSessionEnds(
      names.pipe(
        distinctUntilChanged(),
        skip(1),
        map(() => readAgain()),
      ),
    );
  }),

  /** An inverter sends messages without a command, as the sun moves. */
  defineEpic('demoInverter', sessionSlice.actions.homeShown, 'latest', (_, state) => {
    const inverter = getInverter(state);
    if (!demoSlice.selectors.getIsDemoMode(state) || !inverter) return [];
    const reports = from(import('./reportAsInverter')).pipe(
      switchMap(({ reportAsInverter }) =>
        timer(0, MINUTE_MS).pipe(tap((minutes) => reportAsInverter(inverter, minutes))),
      ),
    );
    return silently(untilSessionEnds(reports));
  }),

  /** One appliance is already at work when the demo opens. */
  defineEpic('demoAtWork', sessionSlice.actions.homeShown, 'latest', (_, state) => {
    if (!demoSlice.selectors.getIsDemoMode(state)) return [];
    const start = from(import('./runFromTheStart')).pipe(
      tap(({ runFromTheStart }) => runFromTheStart(appliancesSlice.selectors.getAppliances(state))),
    );
    return silently(untilSessionEnds(start));
  }),

  /** In the demo commands go to the simulator, which is loaded for the first one. */
  defineEpic('demoCommand', [sendApplianceCommand, sendApplianceCommandMultilevel], 'inTurn', ({ payload }, state) => {
    const { commandName, sendCommandPayload, applianceMacAddress } = payload;
    const appliance = appliancesSlice.selectors.getAppliance(state, applianceMacAddress);
    const take = takes[commandName];
    const isSent = sendCommandPayload && !sendCommandPayload.isImpossible;
    if (!demoSlice.selectors.getIsDemoMode(state) || !appliance || !take || !isSent) return [];
    demoStarts.add(applianceMacAddress, sendCommandPayload);
    const simulator = from(import('./DemoProgramsService')).pipe(
      tap(({ DemoProgramsService }) => take(DemoProgramsService.getInstance(), sendCommandPayload, appliance)),
    );
    return silently(untilSessionEnds(simulator));
  }),
];
