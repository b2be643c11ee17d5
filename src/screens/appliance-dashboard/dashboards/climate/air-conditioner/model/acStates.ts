import type { RacStates } from '@/appliances/model/phases/homePhases';
import { members } from '@/appliances/model/phases/members';

/** The states of a commercial unit. States that a room unit also has have the same values. */
export const CacStates = members(
  'COOLING',
  'DRYING',
  'ERROR',
  'FAN',
  'HEATING',
  'NOT_CONNECTED',
  'READY',
  'SCHEDULED',
  'SLEEPING',
  'TEN_DEGREE_HEATING',
);
export type CacStates = keyof typeof CacStates;

export type AcState = RacStates | CacStates;

/** What the parts of a unit's dashboard are given. */
export interface AcStateProps {
  macAddress: string;
  state: AcState;
}

export const ACMachMode = {
  COOLING_0: '0',
  COOLING_1: '1',
  DRYING_2: '2',
  DRYING_3: '3',
  HEATING: '4',
  WORKING_5: '5',
  WORKING_6: '6',
} as const;

export const TemperatureChange = { MINUS: 'minus', PLUS: 'plus' } as const;
export type TemperatureChange = (typeof TemperatureChange)[keyof typeof TemperatureChange];
