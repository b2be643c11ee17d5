import type { AppState } from '@/app/core/AppState';
import { getErrorCode, isError } from '@/appliances/model/applianceErrors';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { energySlice } from '../../../energy/state/energySlice';
import { ErrorCategory } from '../../../refrigerators/model/ErrorCategory';
import { checkOneScheduleActive, getNextScheduled, nextScheduleProgramBeforeScenario } from '../model/acSchedules';
import { shownAcState } from '../model/acState';
import { getIsRunning, getSchedulesOfGroups } from './unitFacts';

const { getActiveApplianceId, getAppliance } = appliancesSlice.selectors;
const { getACScheduledAllPrograms, getACScheduledPrograms, getHolidayMode } = airConditionerSlice.selectors;

/** The unit's energy plan; undefined while it's off. */
export function getEnergyPlan(state: AppState, macAddress: string) {
  const options = configSlice.selectors.getAllSmartGridOptions(state)?.[macAddress];
  return options?.toggleFeature === ToggleFeature.ENABLE ? options : undefined;
}

/** Maintenance schedules are only loaded for the active unit. */
export const getSchedulesOf = (state: AppState, macAddress: string) =>
  macAddress === getActiveApplianceId(state)
    ? getACScheduledPrograms(state)
    : { scheduledPrograms: getACScheduledAllPrograms(state)[macAddress] };

export const getNextSchedule = (state: AppState, macAddress: string) =>
  getNextScheduled(getSchedulesOf(state, macAddress).scheduledPrograms, new Date(), getHolidayMode(state, macAddress));

export const getNextGroupSchedule = (state: AppState, macAddress: string) =>
  getNextScheduled(getSchedulesOfGroups(state, macAddress), new Date(), getHolidayMode(state, macAddress));

/** The active unit's solar scenario, if that starts next. */
export function getComingScenario(state: AppState, macAddress: string) {
  const scenario = macAddress === getActiveApplianceId(state) ? energySlice.selectors.getCurrentScenario(state) : null;
  if (!scenario?.isActive || getIsRunning(state, macAddress)) return undefined;
  const next = getNextSchedule(state, macAddress);
  return nextScheduleProgramBeforeScenario(
    next,
    scenario.settings?.timeStart,
    new Date(),
    getHolidayMode(state, macAddress),
  )
    ? undefined
    : scenario;
}

export function getShownAcState(state: AppState, macAddress: string) {
  const appliance = getAppliance(state, macAddress);
  const isResting = !getIsRunning(state, macAddress);
  return shownAcState({
    shadow: appliance?.lastShadow?.parameters,
    isConnected: appliance?.connectionStatus?.category === 'CONNECTED',
    errorCategory: isError(getErrorCode(appliance)) ? ErrorCategory.ERROR : ErrorCategory.NONE,
    installationType: appliance?.applianceInstallationType,
    isScenarioNext: !!getComingScenario(state, macAddress),
    isScheduleNext: isResting && !!(getNextSchedule(state, macAddress) ?? getNextGroupSchedule(state, macAddress)),
    hasActiveSchedule: checkOneScheduleActive(
      getSchedulesOf(state, macAddress),
      new Date(),
      getHolidayMode(state, macAddress),
    ),
    isSmartGridScheduled: isResting && !!getEnergyPlan(state, macAddress)?.scheduledCommand,
  });
}
