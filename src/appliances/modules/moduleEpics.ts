import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { httpClients } from '@/services/httpClients';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { modulesOf, readDashboardModules } from './dashboardModules';
import { getHomeInfoPayload } from './getHomeInfoPayload';
import { readHomeModules } from './homeModules';

const { actions, selectors } = appliancesSlice;
const { getIsDemoMode } = demoSlice.selectors;
const client = httpClients.unifiedApiMicroservice;

const typeOf = (state: AppState, id: string) =>
  selectors.getAppliancesGroup(state).some((group) => group.id === id)
    ? 'GROUP'
    : selectors.getAppliance(state, id)?.applianceTypeName;

export const moduleEpics = [
  /** The rest of the home never keeps its list waiting. What has failed is tried again when the list comes again. */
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
    call: (_, state) => client.retrieveHome(getHomeInfoPayload(state)),
    store: ({ modules }, _, state) => [
      ...readHomeModules(modules, { state, isDemoMode: getIsDemoMode(state) }),
      actions.setHomeInitialised(true),
    ],
    failureText: '[initHomepage] error',
  }),

  /** The favourites that the store holds are those of the appliance that is open. */
  defineEpic('openDashboard', actions.setActiveApplianceId, 'latest', ({ payload: macAddress }) =>
    macAddress === null
      ? []
      : [
          programsSlice.actions.storeFavoriteCommands([]),
          actions.initApplianceDashboard({ macAddress, allowedMapProgramsList: true }),
        ],
  ),

  requestEpic('initApplianceDashboard', {
    on: actions.initApplianceDashboard,
    call({ macAddress }, state) {
      const type = typeOf(state, macAddress);
      const modules = type === undefined ? [] : modulesOf(type);
      return modules.length === 0 ? undefined : client.retrieveDashboard({ macAddress, applianceType: type, modules });
    },
    store({ modules }, { macAddress, allowedMapProgramsList }, state) {
      if (selectors.getActiveApplianceId(state) !== macAddress) return undefined;
      const activeAppliance = selectors.getActiveAppliance(state);
      const isDemoMode = getIsDemoMode(state);
      return readDashboardModules(modules, { state, isDemoMode, activeAppliance, macAddress, allowedMapProgramsList });
    },
    failureText: '[initApplianceDashboard] error',
  }),
];
