import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { isDW } from '@/appliances/model/ApplianceType';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';
import type { Answer } from '@/services/model/endpoint';
import type { EcoDelayAppliances } from '@/services/model/records/ecoDelay';
import { utilsSlice } from '@/services/state/utilsSlice';
import { stringIsNumeric } from './model/figures/stringIsNumeric';
import { isProgramPG } from './model/isProgramPG';
import { washingSlice } from './state/washingSlice';

const { actions } = washingSlice;
const { getActiveAppliance } = appliancesSlice.selectors;
const { utilityMicroService } = httpClients;

interface Subject {
  macAddress: string;
  applianceType: string;
  country: string;
}

/** Sends a request about the active appliance. Its id is added to the response, as another may be active by then. */
function aboutOpen<Data>(state: AppState, call: (subject: Subject) => Observable<Answer<Data>>) {
  const appliance = getActiveAppliance(state);
  if (!appliance) return undefined;
  const { macAddress, applianceTypeName: applianceType } = appliance;
  return call({ macAddress, applianceType, country: utilsSlice.selectors.getJWTCountry(state) }).pipe(
    map((answer) => ({ ...answer, data: { macAddress, body: answer.data } })),
  );
}

/** The configuration has only one eco delay offer, for the active appliance. */
const offerTo = (macAddress: string, offer: EcoDelayAppliances | undefined, state: AppState) =>
  getActiveAppliance(state)?.macAddress === macAddress
    ? [configSlice.actions.setEcoStartDelayAppliances({ ...offer })]
    : [];

/**
 * After a program made with a partner, the person gets a survey, unless a previous one is still open. The cloud keeps
 * one for laundry and one for dishes, and is always sent both.
 */
function surveyAfter({ programName, applianceType: type, ancillaryParameters }: CommandPayload, state: AppState) {
  const { getPgLastCycleSentDW, getPgLastCycleSentWMWD } = configSlice.selectors;
  const surveys = [getPgLastCycleSentWMWD(state), getPgLastCycleSentDW(state)];
  const applianceType = isDW(type) ? 'DW' : 'WM/WD';
  const isOpen = surveys.some((survey) => survey?.applianceType === applianceType && survey.surveyStatus === 0);
  if (!isProgramPG(ancillaryParameters) || isOpen) return [];
  const others = surveys.flatMap((survey) =>
    survey?.applianceType && survey.applianceType !== applianceType ? [survey] : [],
  );
  const entry = { timestamp: new Date().toISOString(), applianceType, surveyStatus: 0, programName } as const;
  return [configSlice.actions.updateUserInfo({ pgCycleSurvey: [...others, entry] })];
}

export const washingEpics = [
  // Once the person has postponed the check-up, the dashboard doesn't ask for it again.
  defineEpic('checkUpTold', maintenanceSlice.actions.setCheckupRequired, 'inTurn', ({ payload }) => [
    actions.storeCheckUpTold(payload.macAddress),
  ]),

  defineEpic('programStarted', appliancesSlice.actions.commandAccepted, 'inTurn', ({ payload: { command } }, state) => {
    const { commandName, applianceType, ancillaryParameters } = command;
    if (commandName !== 'startProgram') return [];
    const { functionalId } = ancillaryParameters;
    const asksEfficiency =
      isDW(applianceType) && stringIsNumeric(functionalId) && !demoSlice.selectors.getIsDemoMode(state);
    return [
      ...surveyAfter(command, state),
      ...(asksEfficiency ? [appliancesSlice.actions.retrieveEnergyEfficiencyDW(Number(functionalId))] : []),
    ];
  }),

  requestEpic('getEcoDelayStart', {
    on: actions.getEcoDelayStart,
    call: (_, state) => aboutOpen(state, (subject) => utilityMicroService.getEcoDelayStart(subject)),
    store: ({ macAddress, body }) => actions.storeEcoDelayStart({ macAddress, configuration: body.payload }),
    loader: 'getEcoDelayStart',
  }),

  requestEpic('retrieveEcoDelayStartAppliances', {
    on: actions.getEcoDelayStart,
    call(_, state) {
      if (demoSlice.selectors.getIsDemoMode(state)) return undefined;
      const { brand, series, modelName: applianceModel = '' } = getActiveAppliance(state) ?? {};
      return aboutOpen(state, (subject) =>
        utilityMicroService.retrieveEcoDelayStartAppliances({ ...subject, brand, series, applianceModel }),
      );
    },
    store: ({ macAddress, body }, _, state) => offerTo(macAddress, body.payload, state),
  }),

  requestEpic('setEcoDelayStart', {
    on: actions.setEcoDelayStart,
    order: 'inTurn',
    call: (configuration, state) =>
      aboutOpen(state, (subject) => utilityMicroService.setEcoDelayStart({ ...configuration, ...subject })),
    store: ({ macAddress }, configuration, state) => [
      ...offerTo(macAddress, { firstConfiguration: false, slotsSuggested: true }, state),
      actions.storeEcoDelayStart({ macAddress, configuration }),
      actions.showModalSuccessEcoDelayStart(true),
    ],
    loader: 'setEcoDelayStart',
    onFailure: () => [actions.showToastErrorEcoDelayStart(true)],
  }),
];
