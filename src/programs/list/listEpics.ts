/*
 * Keeps the list of programs in step with the appliance and the filters. `mapPrograms` is the full
 * rebuild: `programsPage` makes the entries and filters from the sources, then both the raw and
 * the filtered list are stored in one action. It runs on request and when commands arrive for the
 * active appliance, and a switch of appliance requests it too. `filterAllPrograms` is the cheaper
 * way, as it works on entries already stored. Two further epics load the featured and the premium
 * programs.
 */
import type { Action } from '@reduxjs/toolkit';
import { defer, map } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { openApplianceEpic } from '@/appliances/applianceEpic';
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

function mapPrograms(state: AppState): Action[] {
  const sources = getListSources(state);
  // For other types of appliance nothing is dispatched, and the stored page stays as it was.
  if (!LISTED_TYPES.has(sources.appliance?.applianceTypeName)) return [];

  const sort = selectors.getAllProgramsSort(state);
  const wish = { filters: selectors.getAllProgramsFilters(state), unitName: getApplianceUnitName(state) };
  // The filters that come back are the ones applied and stored below, not those that went in, so
  // the list and its filters agree.
  const { rawPrograms, filters } = programsPage(sources, wish);
  const filteredPrograms = sorted(passing(rawPrograms, filters), sort);
  return [actions.initializeProgramsPage({ rawPrograms, filteredPrograms, filters, sort })];
}

export const listEpics = [
  defineEpic('mapProgramsListEpic', actions.mapProgramsList, 'latest', (_, state) => mapPrograms(state)),

  defineEpic('followDictionary', appliances.storeApplianceCommands, 'latest', ({ payload }, state) =>
    payload.applianceId === ofAppliances.getActiveApplianceId(state) ? mapPrograms(state) : [],
  ),

  defineEpic('turnToPrograms', appliances.setActiveApplianceId, 'latest', ({ payload: id }, state) =>
    id === null || id === selectors.getListedApplianceId(state)
      ? []
      : [actions.turnTo(id), actions.mapProgramsList(null)],
  ),

  defineEpic('filterAllProgramsEpic', actions.filterAllPrograms, 'latest', (_, state) => {
    // Starts from the full list, not from the last filtered one, so that loosening a filter brings
    // programs back.
    const left = passing(selectors.getAllProgramsList(state), selectors.getAllProgramsFilters(state));
    return [actions.storeFilteredAllPrograms(sorted(left, selectors.getAllProgramsSort(state)))];
  }),

  openApplianceEpic('retrieveProgramsInEvidenceEpic', {
    on: actions.retrieveProgramsInEvidence,
    call: (_, model) => httpClients.configMicroservice.getProgramsInEvidence(model),
    store({ data: [page] }, _, state) {
      // The list has to be mapped before this, as the featured programs are looked up in it; with
      // an empty list, the page is stored without programs.
      const featured = featuredPrograms(page, selectors.getAllProgramsList(state));
      return featured && [actions.storeProgramsInEvidence(featured)];
    },
  }),

  defineEpic(
    'retrievePremiumPrograms',
    actions.retrievePremiumPrograms,
    'latest',
    (_, state) => {
      const assets = configSlice.selectors.getAssets(state);
      const address = getAssetByKey('WM.PREMIUM_PROGRAMS', assets)?.assetPath;
      if (!address) return [];
      // The asset's path is the whole address, hence the empty `url`. `defer` holds the request
      // back until something subscribes.
      const file = defer(() => exchange({ method: 'GET', baseURL: address, url: '', timeout: 20_000 }));
      return untilSessionEnds(file).pipe(
        map(({ data }) => {
          // Throwing keeps a body of another shape, such as an error page, out of the store.
          if (!Array.isArray(data)) throw new Error('The premium programs are no list');
          return actions.setPremiumPrograms(data.map(String));
        }),
      );
    },
    { failureText: 'Uncaught error in epic retrievePremiumPrograms:' },
  ),
];
