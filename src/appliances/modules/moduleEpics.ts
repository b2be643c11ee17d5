import type { PayloadAction } from '@reduxjs/toolkit';
import { combineLatest, EMPTY, from, map, mergeMap, retry } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { requestEpic } from '@/app/frame/requestEpic';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { unlessChanged } from '@/app/frame/unlessChanged';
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

const typeOf = (state: AppState, id: string): DashboardType | undefined =>
  selectors.getAppliancesGroup(state).some((group) => group.id === id)
    ? 'GROUP'
    : selectors.getAppliance(state, id)?.applianceTypeName;

/** A response, with the rows that process it. */
const withRows = <Data, Rows>(answer: Answer<Data>, rows: Rows) => ({ ...answer, data: { ...answer.data, rows } });

/** A dashboard that was opened without a network gets its data when the network is back. */
function askForModules(macAddress: string, applianceType: DashboardType, rows: readonly DashboardRow[]) {
  if (rows.length === 0) return EMPTY;
  const modules = [...new Set(rows.map(({ module }) => module))];
  return unlessChanged(client.retrieveDashboard({ macAddress, applianceType, modules })).pipe(
    retry({
      delay(error) {
        logger.warn('[initApplianceDashboard] error', error);
        return returned$;
      },
    }),
    map((answer) => withRows(answer, rows)),
  );
}

export const moduleEpics = [
  /**
   * Loads the rest of the home's data without delaying the list. Failed parts are requested again with the next list.
   */
  defineEpic<PayloadAction<unknown>>(
    'startHomepage',
    [sessionSlice.actions.homeShown, actions.storeAppliances, actions.setHttpError],
    'latest',
    ({ payload }, state) => {
      const isTime = sessionSlice.selectors.isHomeShown(state) && !selectors.isHomeInitialised(state);
      return isTime && payload !== false ? [actions.initHomepage()] : [];
    },
  ),

  requestEpic('initHomepage', {
    on: actions.initHomepage,
    call: (_, state) =>
      unlessChanged(combineLatest([client.retrieveHome(getHomeInfoPayload(state)), loadHomeRows()])).pipe(
        map(([answer, rows]) => withRows(answer, rows)),
      ),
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
