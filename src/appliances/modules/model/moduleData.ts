import type { Module } from '@/services/model/modules';
import { sift, withoutNulls } from '@/services/model/shape';

/** Called for every module that can't be used. */
export type OnModuleError = (moduleName: string, message: string) => void;

/** An empty array or object is a valid payload; null, undefined, false, 0 and an empty string aren't. */
const isMissing = (payload: unknown) => !payload;

/** The payload of a module without members that are null, or null if it has failed or has none. */
export function getModuleData(moduleName: string, module: Module | undefined, onModuleError: OnModuleError): unknown {
  if (module && !isMissing(module.payload) && module.success)
    return (sift(module.payload, withoutNulls) || [module.payload])[0];
  const found = module ? 'Missing payload' : 'Missing module data';
  onModuleError(moduleName, module?.payload ? 'Api error on module (success=false)' : found);
  return null;
}

interface DashboardModuleData {
  moduleName: string;
  moduleData: Module | undefined;
  onModuleError: OnModuleError;
  isDemoMode: boolean;
}

/** The same for a dashboard. In the demo a module is also used if its status is an error. */
export const getApplianceDashboardModuleData = (given: DashboardModuleData) =>
  getModuleData(
    given.moduleName,
    given.moduleData && { ...given.moduleData, success: given.moduleData.success || given.isDemoMode },
    (moduleName, message) => given.onModuleError(moduleName, `[initApplianceDashboard]: ${message}`),
  );
