import { addMinutes } from 'date-fns';
import { BRIGHT_MORNING, inverterReadings } from '@/services/clients/usage/model/inverterReadings';
import type { Appliance } from '../model/Appliance';
import { DemoProgramsService } from './DemoProgramsService';

/** The demo's inverter says what it would say so many minutes into its day, which begins on a bright morning. */
export const reportAsInverter = (inverter: Appliance, minutes: number) =>
  DemoProgramsService.getInstance().setParameters('', inverter, inverterReadings(addMinutes(BRIGHT_MORNING, minutes)));
