/*
 * Derives what the app shows about a unit from several slices: its next schedule, a coming solar
 * scenario and its overall state. The functions build on each other: the schedules give the next
 * start, this is weighed against the scenario, and the results become plain flags for
 * shownAcState, which decides. The current time is an argument, so equal inputs give equal
 * answers.
 */
import type { AppState } from '@/app/core/AppState';
import { getErrorCode, isError } from '@/appliances/model/applianceErrors';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { energySlice } from '../../../energy/state/energySlice';
import { ErrorCategory } from '../../../refrigerators/model/ErrorCategory';
import { checkOneScheduleActive, getNextScheduled, nextScheduleProgramBeforeScenario } from '../model/acSchedules';
import { shownAcState } from '../model/acState';
import { getIsRunning, getSchedulesOfGroups } from './unitFacts';

const { getActiveApplianceId, getAppliance } = appliancesSlice.selectors;
const { getACScheduledAllPrograms, getACScheduledPrograms, getHolidayMode } = airConditionerSlice.selectors;

/** Maintenance schedules are only loaded for the active unit. */
export const getSchedulesOf = (state: AppState, macAddress: string) =>
  macAddress === getActiveApplianceId(state)
    ? getACScheduledPrograms(state)
    : { scheduledPrograms: getACScheduledAllPrograms(state)[macAddress] };

/**
 * The holiday is passed along so that it can count in the choice of the next start.
 */
export const getNextSchedule = (state: AppState, macAddress: string, now: Date) =>
  getNextScheduled(getSchedulesOf(state, macAddress).scheduledPrograms, now, getHolidayMode(state, macAddress));

/**
 * The same choice among the schedules of the unit's groups, with the unit's own holiday.
 */
export const getNextGroupSchedule = (state: AppState, macAddress: string, now: Date) =>
  getNextScheduled(getSchedulesOfGroups(state, macAddress), now, getHolidayMode(state, macAddress));

/** The active unit's solar scenario, if that starts next. */
export function getComingScenario(state: AppState, macAddress: string, now: Date) {
  const scenario = macAddress === getActiveApplianceId(state) ? energySlice.selectors.getCurrentScenario(state) : null;
  // A running unit has no coming scenario, whatever the time.
  if (!scenario?.isActive || getIsRunning(state, macAddress)) return undefined;
  const next = getNextSchedule(state, macAddress, now);
  const holiday = getHolidayMode(state, macAddress);
  // The unit's own schedule wins if it comes before the scenario. With a schedule at 8:00 and a
  // scenario at 10:00 on the same day, the result is undefined.
  return nextScheduleProgramBeforeScenario(next, scenario.settings?.timeStart, now, holiday) ? undefined : scenario;
}

/** The unit's state. Without `now` its schedules don't count, which only matter while it's at rest. */
export function getShownAcState(state: AppState, macAddress: string, now?: Date) {
  const appliance = getAppliance(state, macAddress);
  const isResting = !getIsRunning(state, macAddress);
  // A function, so that the schedules are searched only once the time is known and the unit is at
  // rest. The groups are asked only if the unit has no next schedule itself.
  const isStartNext = (moment: Date) =>
    !!(getNextSchedule(state, macAddress, moment) ?? getNextGroupSchedule(state, macAddress, moment));
  // An unknown unit counts as not connected and has no reported values. The flags for schedules
  // and the scenario are false without a time, but the smart grid's plan counts even then, as long
  // as the unit is at rest.
  return shownAcState({
    shadow: appliance?.lastShadow?.parameters,
    isConnected: appliance?.connectionStatus?.category === 'CONNECTED',
    errorCategory: isError(getErrorCode(appliance)) ? ErrorCategory.ERROR : ErrorCategory.NONE,
    installationType: appliance?.applianceInstallationType,
    isScenarioNext: !!now && !!getComingScenario(state, macAddress, now),
    isScheduleNext: !!now && isResting && isStartNext(now),
    hasActiveSchedule:
      !!now && checkOneScheduleActive(getSchedulesOf(state, macAddress), now, getHolidayMode(state, macAddress)),
    isSmartGridScheduled: isResting && !!configSlice.selectors.getSmartGridPlan(state, macAddress)?.scheduledCommand,
  });
}
