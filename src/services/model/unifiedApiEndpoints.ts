import { endpoints } from './endpoint';
import type { DashboardModule, HomeModule, Modules } from './modules';
import { inDemo, post } from './rows';
import { demanded } from './shape';

/** Data about the client: the phone, its time zone and country, the app's version. */
interface HomeQuery {
  deviceId: string;
  userTimezone: { timezone?: string };
  appBundleUpdate: { os: string; appVersion: string; country: string };
  gamification: { os: string; appVersion: string; country: string };
  sharing: { country: string };
  applianceHistory: {};
}

interface DashboardQuery {
  /** Or the id of a group. */
  macAddress: string;
  applianceType?: string;
  modules: readonly DashboardModule[];
}

const someModules = { holds: { modules: demanded({}) } } as const;

/** Combines the requests to many services. */
export const unifiedApiEndpoints = endpoints({
  retrieveHome: post<(query: HomeQuery) => Modules<HomeModule>>('home', inDemo, someModules),
  retrieveDashboard: post<(query: DashboardQuery) => Modules<DashboardModule>>('dashboard', inDemo, someModules),
});
