import type { Module } from '@/services/model/modules';

/** Told of every module that can't be used. */
export type OnModuleError = (moduleName: string, message: string) => void;

/** An empty list or record is an answer; nothing, false, 0 and an empty text are none. */
const isMissing = (payload: unknown) => !payload;

/** What a module brings, or null when it has failed or brings nothing. */
export function getModuleData(moduleName: string, module: Module | undefined, onModuleError: OnModuleError): unknown {
  if (module && !isMissing(module.payload) && module.success) return module.payload;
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

/** The same for a dashboard. In the demo a module counts even when it says that it has failed. */
export const getApplianceDashboardModuleData = (given: DashboardModuleData) =>
  getModuleData(
    given.moduleName,
    given.moduleData && { ...given.moduleData, success: given.moduleData.success || given.isDemoMode },
    (moduleName, message) => given.onModuleError(moduleName, `[initApplianceDashboard]: ${message}`),
  );
