import type { Phase } from '@/appliances/model/phases/Phase';
import { ACMachMode, type AcState } from './acStates';
import type { getAnimations } from './getAnimations';

interface Presentation {
  /** A text key. */
  title: string;
  /** The phase that the drawing of the unit shows. */
  phase: Phase;
  /** The animation on a commercial unit while a new temperature is being sent. */
  animation?: keyof ReturnType<typeof getAnimations>;
  /** The target temperature has no effect in this state. */
  ignoresTemperature?: true;
}

export const statePresentation: Record<AcState, Presentation> = {
  READY: { title: 'AC.DASHBOARD.READY', phase: 'READY' },
  SCHEDULED: { title: 'AC.DASHBOARD.SCHEDULED', phase: 'SCHEDULED' },
  NOT_CONNECTED: { title: 'AC.DASHBOARD.NOT_CONNECTED', phase: 'NOT_CONNECTED' },
  ERROR: { title: 'AC.DASHBOARD.ERROR', phase: 'ERROR' },
  COOLING: { title: 'AC.STATE.COOLING', phase: 'COOLING', animation: 'cool' },
  HEATING: { title: 'AC.STATE.HEATING', phase: 'HEATING', animation: 'heat' },
  DRYING: { title: 'AC.STATE.DRYING', phase: 'DRYING', animation: 'dry' },
  NIGHT_MODE: { title: 'AC.STATE.NIGHT_MODE', phase: 'NIGHT_MODE' },
  SLEEPING: { title: 'AC.STATE.NIGHT_MODE', phase: 'NIGHT_MODE' },
  PURIFYING: { title: 'AC.STATE.PURIFYING', phase: 'PURIFYING' },
  WORKING: { title: 'AC.STATE.FAN', phase: 'WORKING', ignoresTemperature: true },
  FAN: { title: 'AC.STATE.FAN', phase: 'WORKING', ignoresTemperature: true },
  MAINTENANCE: { title: 'AC.STATE.MAINTENANCE', phase: 'MAINTENANCE', ignoresTemperature: true },
  TEN_DEGREE_HEATING: { title: 'AC.STATE.TEN_DEGREE_HEATING', phase: 'TEN_DEGREE_HEATING', ignoresTemperature: true },
};

/** Whether the target temperature has no effect. A unit that only purifies or blows, also at night, ignores it. */
export const isTemperatureIgnored = (state: AcState, machMode: string | undefined) =>
  !!statePresentation[state].ignoresTemperature ||
  machMode === ACMachMode.WORKING_5 ||
  machMode === ACMachMode.WORKING_6;
