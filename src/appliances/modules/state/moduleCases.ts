import { request, settersOf } from '@/app/core/defineSlice';

export interface DashboardRequest {
  /** The appliance's MAC address, or the id of a group. */
  macAddress: string;
  /** Rebuilds the list of programs when the favourites are loaded. */
  allowedMapProgramsList?: boolean;
}

/** A link into the app, or a notice that asks for a screen. */
export interface DeepLink {
  route: string;
  params?: Record<string, unknown>;
  /** False for the link that has launched the app. */
  isAppOpen?: boolean;
}

export interface ModuleState {
  /** The home's data besides the list has been loaded in this session. */
  isHomeInitialised: boolean;
}

export const moduleState: ModuleState = { isHomeInitialised: false };

/** The part of the appliances slice for the first requests of the home and the dashboards, and for links. */
export const moduleCases = {
  setHomeInitialised: settersOf<ModuleState>()('isHomeInitialised'),
  initHomepage: request(),
  initApplianceDashboard: request<DashboardRequest>(),
  navigateDeepLink: request<DeepLink>(),
};

export const moduleSelectors = { isHomeInitialised: (state: ModuleState) => state.isHomeInitialised };
