/*
 * Answers the question for energy efficiency with one fixed program and its consumption, whichever
 * person or dishwasher the request is about.
 */
import { dishwasherEndpoints } from '@/services/model/dishwasherEndpoints';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof dishwasherEndpoints> = {
  getEnergyEfficiency: () => ({
    payload: { programs: [{ programName: 'PROGRAMS.DW.ECO', energyLabel: 'A', kWh: 0.54, litres: 9.5 }] },
  }),
};

export const feature: Feature = () => ({ clients: [serve('dishwasher', dishwasherEndpoints, handlers)] });
