/*
 * Requests the combined data of the home and of an opened dashboard, and turns each answer into
 * actions for the store. The rows that know how to store the modules travel with the answer, so
 * the store step reads it with the rows loaded for that request. Setting an active appliance leads
 * to a dashboard request, while events of the session and the list lead to the home's request
 * until the home is marked as initialised.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { combineLatest, defer, EMPTY, filter, from, map, merge, mergeMap, retry, takeUntil, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { pauseAfter } from '@/app/core/pauseAfter';
import { whenState } from '@/app/core/whenState';
import { requestEpic } from '@/app/frame/requestEpic';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { unlessChanged } from '@/app/frame/unlessChanged';
import { appState } from '@/platform/app-state/appState';
import { isGone, saysNo } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import type { Answer } from '@/services/model/endpoint';
import { returned$ } from '../live/returned';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { getHomeInfoPayload } from './getHomeInfoPayload';
import type { DashboardRow, DashboardType } from './modulePoints';
import { loadDashboardRows, loadHomeRows, readDashboardModules, readHomeModules } from './readModules';

const { actions, selectors } = appliancesSlice;
const { getIsDemoMode } = demoSlice.selectors;
const client = httpClients.unifiedApiMicroservice;

const LONGEST_PAUSE_MS = 60_000;

/**
 * The groups are searched first. An id that is neither a group nor a known appliance gives
 * undefined, and then `call` below returns no request.
 */
const typeOf = (state: AppState, id: string): DashboardType | undefined =>
  selectors.getAppliancesGroup(state).some((group) => group.id === id)
    ? 'GROUP'
    : selectors.getAppliance(state, id)?.applianceTypeName;

/** A response, with the rows that process it. */
const withRows = <Data, Rows>(answer: Answer<Data>, rows: Rows) => ({ ...answer, data: { ...answer.data, rows } });

/**
 * Repeats a failed request when the app or the network is back, and before that after a pause, unless the service has
 * refused it.
 */
const untilAnswered = <Data>(failureText: string) =>
  retry<Data>({
    // The first emission repeats the request. After a refusal only `returned$` can emit. The timer
    // ticks just once, and its tick is dropped while the app isn't active, so then too the request
    // waits for `returned$`.
    delay(error, count) {
      logger.warn(failureText, error);
      const isRefused = saysNo(error) || isGone(error);
      const pause = isRefused ? EMPTY : timer(pauseAfter(count, LONGEST_PAUSE_MS));
      return merge(returned$, pause.pipe(filter(appState.isActive)));
    },
  });

function askForModules(macAddress: string, applianceType: DashboardType, rows: readonly DashboardRow[]) {
  // A type without rows completes here without a request.
  if (rows.length === 0) return EMPTY;
  // Several rows may read the same module, so each name is sent once, while the answer keeps all
  // rows.
  const modules = [...new Set(rows.map(({ module }) => module))];
  // `takeUntil` has to come after the retry: this way, a change of the active appliance also ends
  // the waiting between two attempts. Before it, a failed request could go on repeating for a
  // dashboard that is no longer open.
  return unlessChanged(client.retrieveDashboard({ macAddress, applianceType, modules })).pipe(
    untilAnswered('[initApplianceDashboard] error'),
    takeUntil(whenState((state) => selectors.getActiveApplianceId(state) !== macAddress)),
    map((answer) => withRows(answer, rows)),
  );
}

export const moduleEpics = [
  /** Loads the rest of the home's data without delaying the list. While they are missing, each list asks for them. */
  defineEpic<PayloadAction<unknown>>(
    'startHomepage',
    [sessionSlice.actions.homeShown, actions.storeAppliances, actions.setHttpError],
    'latest',
    ({ payload }, state) => {
      // The check is the same for all three actions: a payload of exactly false starts nothing,
      // while undefined passes.
      const isTime = sessionSlice.selectors.isHomeShown(state) && !selectors.isHomeInitialised(state);
      return isTime && payload !== false ? [actions.initHomepage()] : [];
    },
  ),

  requestEpic('initHomepage', {
    on: actions.initHomepage,
    // `defer` calls `loadHomeRows` anew on each attempt. A promise made once would stay rejected,
    // and every repeat would fail with it.
    call: (_, state) =>
      unlessChanged(combineLatest([client.retrieveHome(getHomeInfoPayload(state)), defer(loadHomeRows)])).pipe(
        untilAnswered('[initHomepage] error'),
        map(([answer, rows]) => withRows(answer, rows)),
      ),
    // The flag comes last and is set even if single modules were invalid. From then on
    // `startHomepage` starts nothing until the flag is false again.
    store: ({ modules, rows }, _, state) => [
      ...readHomeModules(rows, modules, { state, isDemoMode: getIsDemoMode(state) }),
      actions.setHomeInitialised(true),
    ],
    failureText: '[initHomepage] error',
  }),

  defineEpic('openDashboard', actions.setActiveApplianceId, 'latest', ({ payload: macAddress }) =>
    macAddress === null ? [] : [actions.initApplianceDashboard({ macAddress, allowedMapProgramsList: true })],
  ),

  requestEpic('initApplianceDashboard', {
    on: actions.initApplianceDashboard,
    call({ macAddress }, state) {
      const type = typeOf(state, macAddress);
      return type && from(loadDashboardRows(type)).pipe(mergeMap((rows) => askForModules(macAddress, type, rows)));
    },
    store({ modules, rows }, { macAddress, allowedMapProgramsList }, state) {
      // The rows get the active appliance as context, so an answer for another one must be
      // dropped, or its data would be stored as if it belonged to the dashboard that is open now.
      if (selectors.getActiveApplianceId(state) !== macAddress) return undefined;
      const activeAppliance = selectors.getActiveAppliance(state);
      const isDemoMode = getIsDemoMode(state);
      return readDashboardModules(rows, modules, {
        state,
        isDemoMode,
        activeAppliance,
        macAddress,
        allowedMapProgramsList,
      });
    },
    failureText: '[initApplianceDashboard] error',
  }),
];
