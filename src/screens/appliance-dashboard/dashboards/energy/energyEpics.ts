/*
 * Turns the energy actions into calls to the cloud and the answers into state of the energy slice.
 * Presets are kept as one list per inverter, while a scenario is a rule for one inverter and one
 * appliance, shown only for the open one. Changes run in turn, and most are followed by a new
 * read, because the cloud has the last word on what is active. The remaining epics react to other
 * slices: they read again when there is news, forget the scenario when another appliance is
 * opened, and link an energy provider.
 */
import { EMPTY, of } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { requestEpic } from '@/app/frame/requestEpic';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { getInverter } from '@/appliances/state/applianceFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { presetOf } from '@/scheduling/delayed-start/model/presetOf';
import { configSlice } from '@/services/configuration/state/configSlice';
import { isGone, saysNo } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import type { PresetWrite, RuleEngineRecord } from '@/services/model/records/scenarios';
import { energySlice } from './state/energySlice';

const { actions, selectors } = energySlice;
const { appliancesMicroService: client } = httpClients;

/**
 * Returns actions instead of dispatching them, so that callers can spread them among others.
 * Without an inverter there is nothing to read and the list is empty.
 */
function presetsAgain(state: AppState) {
  const inverterMacAddress = getInverter(state)?.macAddress;
  return inverterMacAddress ? [actions.retrieveInverterPresets({ inverterMacAddress })] : [];
}

/** Reads the inverter's rule for the open appliance again. */
function ruleAgain(state: AppState) {
  const inverterMacAddress = getInverter(state)?.macAddress;
  // The owner kept in the slice decides whose rule is read, so nothing is asked for while no
  // scenario has an owner.
  const applianceMacAddress = selectors.getScenarioOwner(state);
  return inverterMacAddress && applianceMacAddress
    ? [actions.retrieveScenario({ inverterMacAddress, applianceMacAddress })]
    : [];
}

/** Until the scenario is read again, or if that fails, it's shown as it was saved. */
function scenarioAgain(write: PresetWrite<RuleEngineRecord>, state: AppState, epicName: string) {
  const applianceMacAddress = appliancesSlice.selectors.getActiveAppliance(state)?.macAddress;
  const inverterMacAddress = getInverter(state)?.macAddress;
  // A write may be answered after another appliance was opened. Its body then isn't shown, as it
  // would appear under the wrong appliance.
  const isShown = selectors.getScenarioOwner(state) === write.applianceMacAddress;
  const before = selectors.getCurrentScenario(state);
  // A body without `isActive` keeps the earlier value, so changing only the hours leaves
  // `runningScenario` alone. Going from true to false makes it "Off"; going from undefined, with
  // no scenario before, to true makes it "Standby".
  const { isActive = before?.isActive } = write.body;
  const changed = {
    ...before,
    ...write.body,
    ...(isActive !== before?.isActive && { runningScenario: isActive ? 'Standby' : 'Off' }),
  };
  // The merged scenario comes first, to be visible while the read is under way. The read is for
  // the open appliance, even if the write was for another.
  if (applianceMacAddress && inverterMacAddress)
    return [
      ...(isShown ? [actions.setCurrentScenario(changed)] : []),
      actions.retrieveScenario({ applianceMacAddress, inverterMacAddress }),
    ];
  logger.warn(`Error in ${epicName}`, 'No appliance is open, or there is no inverter');
  return [];
}

/**
 * The row is spread last, so a `failureText` of its own would replace this default.
 */
const energyEpic: typeof requestEpic = (name, row) => requestEpic(name, { failureText: `Error in ${name}`, ...row });

const presetEpics = [
  energyEpic('deleteInverterAppliancePresetsEpic', {
    on: actions.deleteInverterAppliancePresets,
    order: 'inTurn',
    call: (address) => client.deleteInverterAppliancePresets(address),
    // The answer isn't used: the appliance's presets are filtered out of the stored list without
    // waiting for a read. A preset without a command stays, since its address is undefined and
    // never equals the one deleted.
    store: (_, { applianceMacAddress }, state) =>
      actions.storeInverterPresets(
        selectors.getInverterPresets(state).filter(({ command }) => command?.macAddress !== applianceMacAddress),
      ),
    rereads: (_, state) => presetsAgain(state),
  }),

  energyEpic('retrieveInverterPresetsEpic', {
    on: actions.retrieveInverterPresets,
    call: (inverter) => client.retrieveInverterPresets(inverter),
    // A copy: pages wait for another list, and what an answer leaves out is always the same one.
    store: ({ result }) => actions.storeInverterPresets([...(result ?? [])]),
    // Marks only the reading, so the presets that were read earlier stay on the page.
    onFailure: () => [actions.readingFailed('presets')],
  }),

  energyEpic('upsertInverterAppliancePresetsEpic', {
    on: actions.upsertInverterAppliancePresets,
    order: 'inTurn',
    call: (write) => client.upsertInverterAppliancePresets(write),
    // Unlike a scenario, a saved preset isn't merged into the state. It appears once the whole
    // list has been read again.
    store: (_answer, _write, state) => presetsAgain(state),
    rereads: (_, state) => presetsAgain(state),
  }),

  energyEpic('upsertRuleEngineUserPresetEpic', {
    on: actions.createScenario,
    order: 'inTurn',
    call: (write) => client.upsertRuleEngineUserPreset(write),
    store: (_answer, write, state) => scenarioAgain(write, state, 'upsertRuleEngineUserPresetEpic'),
    rereads: (_, state) => ruleAgain(state),
  }),

  openApplianceEpic('retrieveRuleEngineInverterPresetEpic', {
    on: actions.retrieveScenario,
    // Tells which appliance the read is about, so that an answer can be matched with the one that
    // is open.
    named: ({ applianceMacAddress }) => applianceMacAddress,
    call: (_, address) => client.retrieveRuleEngineInverterPreset(address),
    // An answer without a result is stored as null, meaning that the appliance has no scenario.
    store: ({ result }) => actions.setCurrentScenario(result ?? null),
    failureText: 'Error in retrieveRuleEngineInverterPresetEpic',
    onFailure: () => [actions.readingFailed('scenario')],
  }),

  energyEpic('updateRuleEngineUserPresetEpic', {
    on: actions.updateScenario,
    order: 'inTurn',
    call: (write) => client.updateRuleEngineUserPreset(write),
    store: (_answer, write, state) => scenarioAgain(write, state, 'updateRuleEngineUserPresetEpic'),
    rereads: (_, state) => ruleAgain(state),
  }),

  energyEpic('retrieveRulesEnginePresetsEpic', {
    on: actions.retrieveRulesEnginePresets,
    order: 'sideBySide',
    // Reads for several appliances may overlap, because each answer is stored under the address
    // from its own request.
    call: (address) => client.retrieveRulesEnginePresets(address),
    // A missing result counts as an empty list, and the reading is still set to "read". Pages can
    // thus tell an appliance without rules from one whose read failed.
    store: ({ result }, { applianceMacAddress }) => [
      // The records themselves don't name their appliance.
      actions.storeRuleEngines((result ?? []).map((rule) => ({ ...rule, macAddress: applianceMacAddress }))),
      actions.setRuleReading({ applianceMacAddress, reading: 'read' }),
    ],
    // The service may not know the appliance, or not as this person's.
    onFailure: (error, { applianceMacAddress }) => [
      actions.setRuleReading({ applianceMacAddress, reading: isGone(error) || saysNo(error) ? 'read' : 'failed' }),
    ],
  }),
];

const { setUnlinkingResponseStatus, storeLinkedEnergyProviderUserContracts, storeLinkedEnergyProvider } =
  configSlice.actions;

export const energyEpics = [
  ...presetEpics,

  /** The inverter may have done what was planned, and other phones may have changed it. */
  defineEpic('readScenariosAgain', liveSlice.actions.readPlansAgain, 'latest', (_, state) => [
    ...presetsAgain(state),
    ...ruleAgain(state),
  ]),
  /** Only the cloud knows whether an appliance is at work because of its scenario. */
  defineEpic('checkScenarioAtWork', appliancesSlice.actions.storeApplianceStatus, 'latest', ({ payload }, state) => [
    ...(presetOf(selectors.getInverterPresets(state), payload.macAddress)?.isActive ? presetsAgain(state) : []),
    ...(selectors.getScenarioOwner(state) === payload.macAddress ? ruleAgain(state) : []),
  ]),

  defineEpic('forgetScenarioEpic', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload }, state) =>
    selectors.getScenarioOwner(state) === payload ? EMPTY : of(actions.forgetScenario()),
  ),

  defineEpic('tellUnlinkingEpic', setUnlinkingResponseStatus, 'latest', ({ payload }) =>
    payload ? of(actions.setCheckUnlinking(true)) : EMPTY,
  ),

  /** A provider is linked after it has returned the person's contracts. */
  defineEpic('linkProviderEpic', storeLinkedEnergyProviderUserContracts, 'latest', (_, state) => {
    // The name comes from the current selection, not from the contracts. If no provider's name is
    // selected, nothing is linked.
    const providerName = configSlice.selectors.getSelectedEnergyProvider(state);
    return typeof providerName === 'string' ? of(storeLinkedEnergyProvider({ providerName })) : EMPTY;
  }),
];
