/*
 * Connects the laundry state with the cloud and with what happens elsewhere in the app. Some epics
 * react to a postponed check-up, an accepted start or an opened program, and answer with actions
 * for surveys and energy classes. The others read and save eco delay start: one read action
 * fetches both the configuration, kept by address, and the offer, which has a single place.
 */
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { applianceEpic, openApplianceEpic } from '@/appliances/applianceEpic';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { isDW } from '@/appliances/model/ApplianceType';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';
import type { EcoDelayAppliances } from '@/services/model/records/ecoDelay';
import { utilsSlice } from '@/services/state/utilsSlice';
import { stringIsNumeric } from './model/figures/stringIsNumeric';
import { isProgramPG } from './model/isProgramPG';
import { washingSlice } from './state/washingSlice';

const { actions } = washingSlice;
const { getActiveAppliance } = appliancesSlice.selectors;
const { utilityMicroService } = httpClients;

/**
 * The type is read from the active appliance and not looked up by the address, so the address must
 * be the active appliance's when this is called.
 */
const subjectOf = (macAddress: string, state: AppState) => ({
  macAddress,
  applianceType: getActiveAppliance(state)?.applianceTypeName ?? '',
  country: utilsSlice.selectors.getJWTCountry(state),
});

/** The configuration has only one eco delay offer, for the active appliance. */
const storeOffer = (offer?: EcoDelayAppliances) => configSlice.actions.setEcoStartDelayAppliances({ ...offer });

/**
 * After a program made with a partner, the person gets a survey, unless a previous one is still open. The cloud keeps
 * one for laundry and one for dishes, and is always sent both.
 */
function surveyAfter({ programName, applianceType: type, ancillaryParameters }: CommandPayload, state: AppState) {
  const { getPgLastCycleSentDW, getPgLastCycleSentWMWD } = configSlice.selectors;
  // Either of the two may be undefined, which the steps below allow for.
  const surveys = [getPgLastCycleSentWMWD(state), getPgLastCycleSentDW(state)];
  const applianceType = isDW(type) ? 'DW' : 'WM/WD';
  // Only a survey of the same kind counts: an open one for dishes doesn't hold back one for
  // laundry. Status 0 means open, as in the new entry below.
  const isOpen = surveys.some((survey) => survey?.applianceType === applianceType && survey.surveyStatus === 0);
  if (!isProgramPG(ancillaryParameters) || isOpen) return [];
  // Leaves out a missing survey and the finished one of the same kind, which the new entry
  // replaces. With a finished laundry survey and one for dishes, a new wash sends the dishes'
  // survey and the new one.
  const others = surveys.flatMap((survey) =>
    survey?.applianceType && survey.applianceType !== applianceType ? [survey] : [],
  );
  const entry = { timestamp: new Date().toISOString(), applianceType, surveyStatus: 0, programName } as const;
  return [configSlice.actions.updateUserInfo({ pgCycleSurvey: [...others, entry] })];
}

/** Asks for the energy classes of a dishwasher's programs, which the cloud knows by the number of one of them. */
function askForClasses(applianceType: string | undefined, functionalId: unknown, state: AppState) {
  // The text is checked before Number, which would turn one that isn't numeric into NaN.
  const isAsked = isDW(applianceType) && stringIsNumeric(functionalId) && !demoSlice.selectors.getIsDemoMode(state);
  return isAsked ? [appliancesSlice.actions.retrieveEnergyEfficiencyDW(Number(functionalId))] : [];
}

export const washingEpics = [
  // Once the person has postponed the check-up, the dashboard doesn't ask for it again.
  defineEpic('checkUpTold', maintenanceSlice.actions.setCheckupRequired, 'inTurn', ({ payload }) => [
    actions.storeCheckUpTold(payload.macAddress),
  ]),

  defineEpic('programStarted', appliancesSlice.actions.commandAccepted, 'inTurn', ({ payload: { command } }, state) => {
    const { commandName, applianceType, ancillaryParameters } = command;
    // Other accepted commands, such as a pause, neither start a survey nor ask for classes.
    if (commandName !== 'startProgram') return [];
    return [...surveyAfter(command, state), ...askForClasses(applianceType, ancillaryParameters.functionalId, state)];
  }),

  defineEpic('programOpened', selectedCommandSlice.actions.openProgram, 'latest', ({ payload }, state) => {
    const { programName = '' } = payload.selectedCommandValues.command ?? {};
    // Taken from the program's definition, since nothing has been sent yet; programStarted reads
    // it from the accepted command.
    const { functionalId } = mapCommandParameters(getStartProgram(state)?.[programName]?.ancillaryParameters);
    return askForClasses(getActiveAppliance(state)?.applianceTypeName, functionalId, state);
  }),

  applianceEpic('getEcoDelayStart', {
    on: actions.getEcoDelayStart,
    call: (macAddress, _, state) => utilityMicroService.getEcoDelayStart(subjectOf(macAddress, state)),
    // The id is that of the appliance that was asked about, so a late answer isn't stored under
    // one that was opened since.
    store: ({ payload: configuration }, _payload, _state, { id: macAddress }) =>
      actions.storeEcoDelayStart({ macAddress, configuration }),
    loader: 'getEcoDelayStart',
  }),

  openApplianceEpic('retrieveEcoDelayStartAppliances', {
    on: actions.getEcoDelayStart,
    // Listens to the same action as the epic before it. In demo mode it returns before the service
    // is called.
    call(macAddress, _, state) {
      if (demoSlice.selectors.getIsDemoMode(state)) return undefined;
      const { brand, series, modelName: applianceModel = '' } = getActiveAppliance(state) ?? {};
      const subject = subjectOf(macAddress, state);
      const asked = { ...subject, brand, series, applianceModel };
      return utilityMicroService.retrieveEcoDelayStartAppliances(asked);
    },
    store: ({ payload }) => storeOffer(payload),
  }),

  applianceEpic('setEcoDelayStart', {
    on: actions.setEcoDelayStart,
    order: 'sideBySide',
    // The subject is spread last, so its address, type and country win over fields of the same
    // name in the configuration.
    call: (macAddress, configuration, state) =>
      utilityMicroService.setEcoDelayStart({ ...configuration, ...subjectOf(macAddress, state) }),
    // Stores what was sent, not the cloud's answer. The offer belongs to the open appliance, so it
    // changes only if this one is still open; the configuration is kept by address and is stored
    // in either case.
    store: (_answer, configuration, _state, { id: macAddress, isOpen }) => [
      ...(isOpen ? [storeOffer({ firstConfiguration: false, slotsSuggested: true })] : []),
      actions.storeEcoDelayStart({ macAddress, configuration }),
      actions.showModalSuccessEcoDelayStart(true),
    ],
    // The stored configuration isn't touched, so the previous choice remains.
    onFailure: () => [actions.showToastErrorEcoDelayStart(true)],
  }),
];
