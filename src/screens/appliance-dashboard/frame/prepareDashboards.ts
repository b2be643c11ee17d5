import { concatMap, defer, from, timer, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import type { Appliance } from '@/appliances/model/Appliance';
import { loadDashboardRows } from '@/appliances/modules/readModules';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getPinnedAddresses, getUnpinnedAddresses } from '@/screens/home/arrangedAppliances';
import { applianceMenus } from '../menus/model/applianceMenus';
import { dashboardBodies } from '../model/dashboardBodies';
import { dashboardBannerOta, tabBarCompanions } from './model/framePoints';

/** Roughly the number of cards visible without scrolling. */
const FIRST_CARDS = 4;
/** The pause between two types, so that the home screen stays responsive. */
const PAUSE_MS = 1500;

const typesOfFirstCards = (state: AppState) =>
  new Set(
    [...getPinnedAddresses(state), ...getUnpinnedAddresses(state)]
      .slice(0, FIRST_CARDS)
      .flatMap((macAddress) => appliancesSlice.selectors.getAppliance(state, macAddress)?.applianceTypeName ?? []),
  );

/** Errors are ignored, as the code is loaded again when the dashboard is opened. */
const prepare = (type: Appliance['applianceTypeName']) =>
  Promise.allSettled([
    dashboardBodies.load(type),
    applianceMenus.load(type),
    tabBarCompanions.load(type),
    dashboardBannerOta.load(),
    loadDashboardRows(type),
  ]);

/** Preloads the code of the dashboards for the home's first cards, one after the other. */
export const prepareDashboards = (state: AppState): Observable<unknown> =>
  from(typesOfFirstCards(state)).pipe(
    concatMap((type) => defer(() => prepare(type)).pipe(concatMap(() => timer(PAUSE_MS)))),
  );
