/*
 * Holds the fixed terms that the setup and the grid share. The day lists derive from DaysWeek, so
 * its order decides both the columns and the index by which a weekday is looked up.
 */
import { DaysWeek } from '@/services/configuration/model/configEnums';

/**
 * The setup goes back by step - 1 and uses the number as the indicator's index, so the steps have
 * to count up from 0 without gaps.
 */
export const EcoDelaySteps = { TUTORIAL: 0, SELECT_PLAN: 1, CONFIGURE: 2 } as const;

/**
 * The values are also the keys of suggestedHours.
 */
export const EcoDelayTariffPlans = { SINGLE_HOUR_RATE: 'single', MULTI_HOUR_RATE: 'multi' } as const;
export type EcoDelayTariffPlans = (typeof EcoDelayTariffPlans)[keyof typeof EcoDelayTariffPlans];

export const tariffPlansContents = [
  { title: 'DW.ECODELAYSTART.PLANS.SINGLE_HOUR_RATE', value: EcoDelayTariffPlans.SINGLE_HOUR_RATE },
  { title: 'DW.ECODELAYSTART.PLANS.MULTI_HOUR_RATE', value: EcoDelayTariffPlans.MULTI_HOUR_RATE },
] as const;

/** Monday first. */
export const daysIndex = Object.values(DaysWeek);

/** The columns of the grid. */
export const days = daysIndex.map((day, place) => ({ day, title: `GLOBALS.DAY.${day}`, index: place + 1 }));

export const HOURS_OF_DAY = Array.from({ length: 24 }, (_, hour) => hour);
