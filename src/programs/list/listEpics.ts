import type { Action } from '@reduxjs/toolkit';
import { defer, map } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { LAUNDRY_TYPES } from '@/appliances/modules/model/typeGroups';
import { getApplianceUnitName } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { exchange } from '@/services/exchange';
import { httpClients } from '@/services/httpClients';
import { getListSources } from '../state/listSources';
import { programsSlice } from '../state/programsSlice';
import { featuredPrograms } from './model/featuredPrograms';
import { passing } from './model/filterRules';
import { programsPage } from './model/programsPage';
import { sorted } from './model/sortRules';

const { actions, selectors } = programsSlice;
const { actions: appliances, selectors: ofAppliances } = appliancesSlice;

const LISTED_TYPES = new Set<string | undefined>([...LAUNDRY_TYPES, 'NC']);

function mapPrograms(state: AppState, isSearchView = false): Action[] {
  const sources = getListSources(state);
  if (!LISTED_TYPES.has(sources.appliance?.applianceTypeName)) return [];
  const sort = selectors.getAllProgramsSort(state);
  const wish = { filters: selectors.getAllProgramsFilters(state), unitName: getApplianceUnitName(state), isSearchView };
  const { rawPrograms, filters } = programsPage(sources, wish);
  const filteredPrograms = sorted(passing(rawPrograms, filters), sort);
  const macAddress = ofAppliances.getActiveApplianceId(state) ?? undefined;
  return [actions.initializeProgramsPage({ macAddress, rawPrograms, filteredPrograms, filters, sort })];
}

const isOpen = (macAddress: string | null | undefined, state: AppState) =>
  !macAddress || macAddress === ofAppliances.getActiveApplianceId(state);

export const listEpics = [
  defineEpic('mapProgramsListEpic', actions.mapProgramsList, 'latest', ({ payload }, state) =>
    isOpen(payload?.applianceId, state) ? mapPrograms(state, payload?.isSearchView) : [],
  ),

  defineEpic('followDictionary', appliances.storeApplianceCommands, 'latest', ({ payload }, state) =>
    isOpen(payload.applianceId, state) ? mapPrograms(state) : [],
  ),

  /** All that the slice holds without a MAC address is about the open appliance, which notices and routes name again. */
  defineEpic('forgetPrograms', appliances.setActiveApplianceId, 'latest', ({ payload: macAddress }, state) =>
    macAddress === null || macAddress === selectors.getListedApplianceId(state)
      ? []
      : [
          actions.clearAllPrograms(),
          actions.storeFavoriteCommands([]),
          actions.setProgramListRules([]),
          actions.mapProgramsList(null),
        ],
  ),

  defineEpic('filterAllProgramsEpic', actions.filterAllPrograms, 'latest', (_, state) => {
    const left = passing(selectors.getAllProgramsList(state), selectors.getAllProgramsFilters(state));
    return [actions.storeFilteredAllPrograms(sorted(left, selectors.getAllProgramsSort(state)))];
  }),

  requestEpic('retrieveProgramsInEvidenceEpic', {
    on: actions.retrieveProgramsInEvidence,
    call: (model) => httpClients.configMicroservice.getProgramsInEvidence(model),
    store({ data: [page] }, { applianceType }, state) {
      const isStillOpen = ofAppliances.getActiveAppliance(state)?.applianceTypeName === applianceType;
      const featured = isStillOpen && featuredPrograms(page, selectors.getAllProgramsList(state));
      return featured ? actions.storeProgramsInEvidence(featured) : undefined;
    },
    loader: appliances.setApplianceNameLoading,
  }),

  defineEpic(
    'retrievePremiumPrograms',
    actions.retrievePremiumPrograms,
    'latest',
    (_, state) => {
      const assets = configSlice.selectors.getAssets(state);
      const address = getAssetByKey('WM.PREMIUM_PROGRAMS', assets)?.assetPath;
      if (!address) return [];
      const file = defer(() => exchange({ method: 'GET', baseURL: address, url: '', timeout: 20_000 }));
      return untilSessionEnds(file).pipe(
        map(({ data }) => {
          if (!Array.isArray(data)) throw new Error('The premium programs are no list');
          return actions.setPremiumPrograms(data.map(String));
        }),
      );
    },
    { failureText: 'Uncaught error in epic retrievePremiumPrograms:' },
  ),
];
