import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { DashboardModule, HomeModule } from '@/services/model/modules';
import type { Appliance } from '../model/Appliance';

export type Follows = Action | readonly (Action | undefined | false)[] | undefined | false;

export interface HomeContext {
  state: AppState;
  isDemoMode: boolean;
}

export interface HomeRow {
  /** Its name in the response. */
  module: HomeModule;
  /** Returns the actions to dispatch with the module's payload. */
  store: (payload: never, context: HomeContext) => Follows;
  /** Returns the action for a missing or failed module. Without it the state is unchanged. */
  otherwise?: () => Action;
}

/** "GROUP" is a group of air conditioners. */
export type DashboardType = Appliance['applianceTypeName'] | 'GROUP';

export interface DashboardContext extends HomeContext {
  activeAppliance?: Appliance;
  /** The appliance's MAC address, or the id of a group. */
  macAddress: string;
  allowedMapProgramsList?: boolean;
}

export interface DashboardRow {
  module: DashboardModule;
  /** Limits the row to some of the types. */
  only?: readonly DashboardType[];
  store: (payload: never, context: DashboardContext) => Follows;
  /** Returns the actions for a module that the response doesn't have. If it has failed, the state is unchanged. */
  ifLeftOut?: (context: DashboardContext) => Follows;
}

export type HomeRows = Record<string, HomeRow>;
export type DashboardRows = Record<string, DashboardRow>;

/** How each subsystem stores its part of the combined response that is loaded when the home is shown. */
export const homeModules = defineLazyPoint<HomeRows>('homeModules');

/** The modules that each subsystem requests and stores when the dashboard of a type is opened. */
export const dashboardModules = defineLazyPoint<DashboardRows, DashboardType>('dashboardModules', { withLogic: true });
