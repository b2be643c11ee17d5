/*
 * Requests the questions for the jolly cycle and the programs suggested by it and by the
 * snap-and-dry choices. Results and failures both go to the appliances slice, where the failure
 * mark separates missing questions from a missing suggestion.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import { getMappedAttributes } from '../state/activeAppliance';
import { appliancesSlice } from '../state/appliancesSlice';

const { actions } = appliancesSlice;
const client = httpClients.appliancesMicroService;

/** Cycles that the cloud suggests after a few questions. */
export const suggestionEpics = [
  requestEpic('retrieveSnapAndDryProgramEpic', {
    on: actions.retrieveSnapAndDryProgram,
    call(choices, state) {
      // The structure of the appliance is sent as its drying technology. Both attributes come
      // after the choices in the request, so they win over fields of the same name.
      const { platform, structure: dryingTechnology } = getMappedAttributes(state);
      return client.retrieveSnapAndDryProgram({ ...choices, platform, dryingTechnology });
    },
    // An answer without a program name is stored and also marked as failed: {} leads to two
    // actions, { prName: 'X' } to one. Storing it replaces the program of an earlier attempt.
    store: (program) => [
      actions.storeSnapAndDryProgram(program ?? {}),
      ...(program?.prName ? [] : [actions.setFailedReading('suggestion')]),
    ],
    onFailure: () => [actions.setFailedReading('suggestion')],
  }),

  requestEpic('retrieveJollyCycleParamsEpic', {
    on: actions.retrieveJollyCycleParams,
    call: () => client.retrieveJollyCycleParams(),
    // An empty answer counts as a failure here, so it can't overwrite the stored questions.
    store: ({ payload }) => actions.storeJollyCycleParams(given(payload)),
    onFailure: () => [actions.setFailedReading('questions')],
  }),

  requestEpic('retrieveSuggestedJollyCycleParamsEpic', {
    on: actions.retrieveSuggestedJollyCycle,
    // The type is fixed, so this request doesn't depend on the active appliance.
    call: ({ selectedChoices }) =>
      client.retrieveSuggestedJollyCycleParams({ categories: selectedChoices?.sel_choices, applianceType: 'WD' }),
    store: ({ payload }) => actions.storeSuggestedJollyCycle(given(payload)),
    onFailure: () => [actions.setFailedReading('suggestion')],
    loader: 'retrieveSuggestedProgram',
  }),
];
