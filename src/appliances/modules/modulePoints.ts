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
  /** What it's called in the answer. */
  module: HomeModule;
  /** What follows from the module's payload. */
  store: (payload: never, context: HomeContext) => Follows;
  /** What holds when the module is missing or has failed. Without it, all stays as it was. */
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
  /** Where only some of the types that the rows are meant for have it. */
  only?: readonly DashboardType[];
  store: (payload: never, context: DashboardContext) => Follows;
}

export type HomeRows = Record<string, HomeRow>;
export type DashboardRows = Record<string, DashboardRow>;

/** What each subsystem stores of the one answer that comes when the home stands. */
export const homeModules = defineLazyPoint<HomeRows>('homeModules');

/** What each subsystem asks for, and stores, when the dashboard of a type is opened. */
export const dashboardModules = defineLazyPoint<DashboardRows, DashboardType>('dashboardModules', { withLogic: true });
