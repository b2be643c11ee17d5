/*
 * Connects the two stain requests to the service and stores their answers in `stainsSlice`.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { stainsSlice } from './state/stainsSlice';

const { actions } = stainsSlice;
const client = httpClients.configMicroservice;

export const stainEpics = [
  requestEpic('retrieveStainsInfoEpic', {
    on: actions.retrieveStainsInfo,
    call: () => client.retrieveStainsInfo(),
    // An empty stain list counts as a failure. If it were stored, `getInfoProgress` would stay at
    // loading and offer no retry.
    store: (info) => (info.stainTypology.length > 0 ? actions.storeStainsInfo(info) : actions.stainsInfoFailed()),
    failureText: 'Uncaught error in epic retrieveStainsInfoEpic:',
    onFailure: () => [actions.stainsInfoFailed()],
  }),
  requestEpic('retrieveStainsResultsEpic', {
    on: actions.retrieveStainsResults,
    call: (query) => client.retrieveStainsResults(query),
    store: ({ result }) => actions.storeStainsResults(result),
    // No failure action is needed: `getAdviceProgress` reports a failure once loading has ended
    // without a matching answer.
    loader: (isLoading) => actions.setStainsWidgetLoading(isLoading),
    failureText: 'Uncaught error in epic retrieveStainsResultsEpic:',
  }),
];
