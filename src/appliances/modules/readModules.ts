/*
 * Connects the rows that subsystems contribute with the modules of a response. The loaders collect
 * the rows, and the two readers go through them in order, check each module and let its row turn
 * the payload into actions. The readers dispatch nothing themselves; the caller gets one flat
 * list.
 */
import type { Action } from '@reduxjs/toolkit';
import { logger } from '@/app/core/logger';
import type { DashboardModule, HomeModule, Modules } from '@/services/model/modules';
import { getApplianceDashboardModuleData, getModuleData, type OnModuleError } from './model/moduleData';
import {
  dashboardModules,
  homeModules,
  type DashboardContext,
  type DashboardRow,
  type DashboardType,
  type Follows,
  type HomeContext,
  type HomeRow,
} from './modulePoints';

export const loadHomeRows = async () => (await homeModules.loadAll()).flatMap((rows) => Object.values(rows));

/**
 * A row without `only` is kept for whatever type is asked for.
 */
export const loadDashboardRows = async (type: DashboardType) =>
  (await dashboardModules.loadAll(type))
    .flatMap((rows) => Object.values(rows))
    .filter(({ only }) => only?.includes(type) ?? true);

/**
 * Rows may return gaps from conditions such as `isNew && action`, which are removed here. Having a
 * `type` tells a single action from a list.
 */
const toList = (follows: Follows): readonly Action[] => {
  if (!follows) return [];
  return 'type' in follows ? [follows] : follows.filter((action) => action !== undefined && action !== false);
};

/** The actions that store the home's response. An invalid module doesn't affect the others. */
export function readHomeModules(
  rows: readonly HomeRow[],
  modules: Modules<HomeModule>['modules'],
  context: HomeContext,
  onModuleError: OnModuleError = (name, message) => logger.log(`[initHomepage] ${name}`, message),
): Action[] {
  return rows.flatMap(({ module, store, otherwise }) => {
    // The `try` is inside the loop, so an exception in one row costs only that row, which then
    // falls back to its default.
    try {
      const payload = getModuleData(module, modules[module], onModuleError);
      return toList(payload === null ? otherwise?.() : store(payload as never, context));
    } catch (error) {
      logger.warn(`[initHomepage] ${module} is not readable`, error);
      return toList(otherwise?.());
    }
  });
}

/** The actions that store a dashboard's response. Invalid modules are ignored. */
export function readDashboardModules(
  rows: readonly DashboardRow[],
  modules: Modules<DashboardModule>['modules'],
  context: DashboardContext,
): Action[] {
  return rows.flatMap(({ module: moduleName, store, ifLeftOut }) => {
    try {
      const moduleData = modules[moduleName];
      const payload = getApplianceDashboardModuleData({
        moduleName,
        moduleData,
        onModuleError: () => {},
        isDemoMode: context.isDemoMode,
      });
      if (payload !== null) return toList(store(payload as never, context));
      // `{ success: false, payload: null }` is a failure and gives no actions, whereas a missing
      // module, or an empty payload without a failure, counts as left out.
      const isLeftOut = !moduleData?.payload && moduleData?.success !== false;
      return isLeftOut ? toList(ifLeftOut?.(context)) : [];
    } catch (error) {
      logger.warn(`[initApplianceDashboard] ${moduleName} is not readable`, error);
      return [];
    }
  });
}
