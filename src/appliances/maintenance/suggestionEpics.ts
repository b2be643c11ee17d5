import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { getMappedAttributes } from '../state/activeAppliance';
import { appliancesSlice } from '../state/appliancesSlice';

const { actions } = appliancesSlice;
const client = httpClients.appliancesMicroService;

/** Cycles that the cloud suggests after a few questions. */
export const suggestionEpics = [
  requestEpic('retrieveSnapAndDryProgramEpic', {
    on: actions.retrieveSnapAndDryProgram,
    call(choices, state) {
      const { platform, structure: dryingTechnology } = getMappedAttributes(state);
      return client.retrieveSnapAndDryProgram({ ...choices, platform, dryingTechnology });
    },
    store: (program) => actions.storeSnapAndDryProgram(program ?? {}),
  }),

  requestEpic('retrieveJollyCycleParamsEpic', {
    on: actions.retrieveJollyCycleParams,
    call: () => client.retrieveJollyCycleParams(),
    store: ({ payload }) => actions.storeJollyCycleParams(payload),
  }),

  requestEpic('retrieveSuggestedJollyCycleParamsEpic', {
    on: actions.retrieveSuggestedJollyCycle,
    call: ({ selectedChoices }) =>
      client.retrieveSuggestedJollyCycleParams({ categories: selectedChoices?.sel_choices, applianceType: 'WD' }),
    store: ({ payload }) => actions.storeSuggestedJollyCycle(payload),
    loader: 'retrieveSuggestedProgram',
  }),
];
