/*
 * Turns each request action of the statistics slice into a service call, and its answer into
 * actions that store the figures. Every epic is built by `statisticsEpic`, which adds a record of
 * the question that was answered or has failed. `useStatistics` compares that record with its own
 * question to decide between figures and a status. The epics differ in where the request data
 * comes from, in how the payload is reshaped before it's stored, and in whether a missing payload
 * is logged.
 */
import type { Action, PayloadAction } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { leftOut } from '@/services/model/readBody';
import { readingsByStep, sharesByStep } from './air-conditioner/model/byStep';
import { byWeek } from './air-conditioner/model/byWeek';
import { FilterDate } from './model/vocabulary';
import { questionOf } from './state/questionOf';
import { statisticsSlice, type AcRequest } from './state/statisticsSlice';

const { actions } = statisticsSlice;
const { statisticsMicroService: client, wmSmartAiCycleMicroservice } = httpClients;

interface StatisticsRow<Request, Data> extends Omit<RequestRow<Request, Data>, 'on' | 'store' | 'onFailure'> {
  on: { type: string; match(action: Action): action is PayloadAction<Request> };
  store: (data: Data, request: Request) => Action | Action[];
}

/** Stores for which request the data was loaded or has failed. Each of these epics runs one request at a time. */
function statisticsEpic<Request, Data>(name: string, { call, store, ...row }: StatisticsRow<Request, Data>) {
  // One object for the whole life of the epic: `call` writes the question into it, `store` and
  // `onFailure` read it later. Overlapping calls would overwrite each other's question, and
  // figures would then be recorded under the wrong one.
  const asked = { type: row.on.type, question: '' };
  return requestEpic(name, {
    ...row,
    call(request: Request, state: AppState) {
      // Taken when the call starts, since the question depends on the state as well as on the
      // request. If the state changes before the answer arrives, the answer still counts for what
      // was really asked.
      asked.question = questionOf(state, request);
      return call(request, state);
    },
    // The figures go first and the record second: `useStatistics` shows figures as soon as the
    // question counts as answered, so the reverse order could briefly present older ones. `flat`
    // allows a row to return one action or several. `asked` is copied because the next call
    // changes it, and a dispatched action has to keep its values.
    store: (data, request) => [store(data, request), actions.questionAnswered({ ...asked })].flat(),
    onFailure: () => [actions.questionFailed({ ...asked })],
  });
}

/**
 * Makes a copy for the service only. The request itself keeps its spelling, which the comparison
 * with `FilterDate.WEEK` below relies on.
 */
const inLowerCase = (request: AcRequest) => ({ ...request, filter: request.filter.toLowerCase() });

/** A service that has recorded nothing may leave out the payload. */
function noted<Payload>(payload: Payload, what: string, request: object): Payload {
  // The warning doesn't turn the answer into a failure: the payload is returned as it came, and
  // the caller goes on to store it.
  if (!payload || payload === leftOut) logger.warn(`Missing ${what} (${JSON.stringify(request)})`);
  return payload;
}

export const statisticsEpics = [
  statisticsEpic('retrieveStatistics', {
    on: actions.retrieveStatistics,
    call: (request) => client.retrieveStatistics(request),
    store: ({ payload }, { macAddress }) => actions.storeProgramStatistics({ macAddress, payload }),
  }),
  statisticsEpic('retrieveStatisticsEcoDelay', {
    on: actions.retrieveStatisticsEcoDelay,
    // The same service method as for the program statistics; the extra flag selects the other
    // figures, and they are stored by an action of their own so that neither set replaces the
    // other.
    call: (request) => client.retrieveStatistics({ ...request, ecoDelayStart: true }),
    store: ({ payload }, { macAddress }) => actions.storeEcoDelayStatistics({ macAddress, payload }),
  }),
  statisticsEpic('retrieveStatisticsSmartAI', {
    on: actions.getStatisticsSmartAI,
    // The appliance comes from the state and not from the action. Without an active one there is
    // no address to ask about, so `undefined` is returned in place of a request.
    call(_, state) {
      const appliance = appliancesSlice.selectors.getActiveAppliance(state);
      if (!appliance) return undefined;
      return wmSmartAiCycleMicroservice.retrieveStatisticsSmartAI({
        macAddress: appliance.macAddress,
        unit: appliance.unitName,
      });
    },
    // Also stored without a payload, to replace the data of another appliance.
    store: ({ payload }) => [
      actions.storeStatisticsSmartAI(payload?.statisticsAICycle ?? null),
      actions.storeStatisticsSmartAIAutoCycle(payload?.statisticsAutoCycle ?? null),
    ],
    failureText: 'ERROR: ',
  }),
  statisticsEpic('retrieveLastCommandsDetails', {
    on: actions.retrieveLastCommandsDetails,
    // The payload of this action is the address itself, not an object that contains it.
    call: (macAddress) => client.getLastCommandsDetails(macAddress),
    store: ({ payload }) => actions.storeLastCommandsDetails(payload),
    failureText: 'error in retrieveLastCommandsDetails',
  }),
  statisticsEpic('retrieveRefStatistics', {
    on: actions.retrieveRefStatistics,
    order: 'inTurn',
    call: ({ macAddress, from, to }) => client.retrieveRefDoorStats(macAddress, from, to),
    store: ({ payload }, request) => actions.setRefOpenDoor(noted(payload, 'REF statistics', request)),
    failureText: 'Uncaught error in epic retrieve-ref-statistics:',
  }),
  statisticsEpic('retrieveStatisticsProgram', {
    on: actions.retrieveAcStatisticsProgram,
    call: (request) => client.getACStatisticsPrograms(inLowerCase(request)),
    store({ payload: shares }, request) {
      const { macAddress, filter } = request;
      // Missing shares skip the conversion and are stored as they are. Otherwise a week has its
      // own grouping, and every other filter is divided into steps that depend on the request.
      const payload = shares && (filter === FilterDate.WEEK ? byWeek(shares) : sharesByStep(shares, request));
      return actions.storeAcStatisticsProgram({ macAddress, payload });
    },
  }),
  statisticsEpic('retrieveInfluxStatisticsEpic', {
    on: actions.retrieveInfluxStatistics,
    call: (request) => client.retrieveInfluxStatistics(inLowerCase(request)),
    // The readings lie in a payload within the payload. The inner one may be missing and is then
    // stored unconverted.
    store: ({ payload: { payload: readings } }, request) =>
      actions.storeInfluxStatistics({
        macAddress: request.macAddress,
        payload: readings && readingsByStep(readings, request),
      }),
  }),
  statisticsEpic('retrieveTemperatureTrendEpic', {
    on: actions.retrieveTemperatureTrend,
    call: (request) => client.getTemperatureTrend(request),
    // A payload of null is logged and then stored as `undefined`, which the optional access
    // yields.
    store: ({ payload }, request) => actions.storeTemperatureTrend(noted(payload, 'temperature trend', request)?.data),
    failureText: 'Uncaught error in epic retrieve-temperature-trend:',
  }),
  statisticsEpic('retrieveOvStatisticsProgram', {
    on: actions.retrieveOvStatistics,
    call: (request) => client.getOVStatisticsPrograms(request),
    store: ({ payload }, { macAddress }) => actions.setStatistics({ macAddress, payload: payload.response }),
  }),
  statisticsEpic('retrieveChangeMode', {
    on: actions.storeRetrieveChangeMode,
    order: 'inTurn',
    call: (request) => client.retrieveChangeMode(request),
    store: ({ payload }, request) =>
      actions.setRetrieveChangeMode(noted(payload, 'REF statistics change mode', request)),
    failureText: 'Uncaught error in epic retrieve-ref-statistics change mode:',
  }),
  statisticsEpic('retrieveInverterStatistics', {
    on: actions.retrieveInverterStatistics,
    call: (request) => client.retrieveInverterStatistics(request),
    store: ({ payload }) => actions.storeInverterStatistics(payload.records),
  }),
  statisticsEpic('fetchSmartGridStatistics', {
    on: actions.fetchSmartGridStatistics,
    call: (request) => client.retrieveSmartGridStatistics(request),
    store: ({ payload }) => actions.setSmartGridStatistics(payload),
    failureText: 'fetchSmartGridStatisticsThunk Error',
  }),
];
