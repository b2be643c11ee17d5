import { timeZone } from '@/app/core/timeZone';
import type { Appliance } from '@/appliances/model/Appliance';
import { formOfPlan, newPlanForm } from '@/scheduling/smart-energy/model/planForm';
import { smartGridOptionsOf } from '@/scheduling/smart-energy/model/setSmartGridOptionsFunction';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import type { SchedulingInfo } from '@/scheduling/model/schedulingInfo';

/** The days and hours in which the energy provider may heat the water. */
export type SolarPlan = Pick<SchedulingInfo, 'frequency' | 'days' | 'optionSelected' | 'timeSmartGrid' | 'time'>;

const USUAL_TEMPERATURE = 60;

export function solarPlanOf(options: SmartGridOptions | undefined): SolarPlan {
  const { frequency, days, optionSelected, timeSmartGrid, time } = options?.scheduledCommand
    ? formOfPlan(options)
    : newPlanForm();
  return { frequency, days, optionSelected, timeSmartGrid, time };
}

/** In °C. */
export const solarTemperature = (options: SmartGridOptions) =>
  Number(options.scheduledCommand?.setupStart?.parameters?.tempSel) ||
  Number(options.scheduledCommand?.setupEnd?.parameters?.tempSel) ||
  USUAL_TEMPERATURE;

interface Wish {
  plan: SolarPlan;
  programName: string;
  temperature: number;
}

/** The heater's options with the plan enabled. The service expects the time zone's name, and this command. */
export function solarOptions(
  heater: Pick<Appliance, 'macAddress' | 'applianceTypeName'>,
  known: SmartGridOptions | undefined,
  { plan, ...wish }: Wish,
  provider: string | undefined,
  now = new Date(),
): SmartGridOptions {
  const timezone = known?.scheduledCommand?.timezone ?? timeZone();
  const zoned = { ...known, scheduledCommand: { ...known?.scheduledCommand, timezoneOffset: timezone } };
  const options = smartGridOptionsOf(heater, zoned, { ...plan, ...wish }, provider, true, now);
  return {
    ...options,
    scheduledCommand: {
      ...options.scheduledCommand,
      // This command has its own name for it. The stored plan comes back with the usual one.
      setUpStart: options.scheduledCommand?.setupStart,
      command: 'HWCommandtBD',
      groupId: 'general',
      isActive: true,
      timezone,
      timezoneOffset: timezone,
    },
  };
}
