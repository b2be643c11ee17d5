import type { Appliance } from '@/appliances/model/Appliance';
import { formOfPlan, newPlanForm } from '@/scheduling/smart-energy/model/planForm';
import { smartGridOptionsOf } from '@/scheduling/smart-energy/model/setSmartGridOptionsFunction';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import type { SchedulingInfo } from '@/scheduling/model/schedulingInfo';

/** The days and hours in which the energy provider may heat the water. */
export interface SolarPlan extends Pick<
  SchedulingInfo,
  'frequency' | 'days' | 'optionSelected' | 'timeSmartGrid' | 'time'
> {
  /** The time zone's name; that of the phone for a new plan. */
  timezone?: string;
}

const USUAL_TEMPERATURE = 60;

export function solarPlanOf(options: SmartGridOptions | undefined): SolarPlan {
  const { frequency, days, optionSelected, timeSmartGrid, time } = options?.scheduledCommand
    ? formOfPlan(options)
    : newPlanForm();
  const { timezone } = options?.scheduledCommand ?? {};
  return { frequency, days, optionSelected, timeSmartGrid, time, timezone };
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

/** The heater's options with the plan enabled. The values of an earlier plan may belong to another mode. */
export const solarOptions = (
  heater: Pick<Appliance, 'macAddress' | 'applianceTypeName'>,
  known: SmartGridOptions | undefined,
  { plan: { timezone, ...plan }, ...wish }: Wish,
  provider: string | undefined,
  now = new Date(),
) =>
  smartGridOptionsOf(heater, known, { ...plan, ...wish, timezoneOffset: timezone, aCOptions: {} }, provider, true, now);
