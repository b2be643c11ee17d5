import { translate } from '@/app/core/translate';

interface Bounds {
  /** The temperatures in °C at which the solar heating starts and ends. */
  from: number;
  to: number;
}

interface Scenario {
  key: string;
  bounds?: Bounds;
}

const OFF: Scenario = { key: 'OFF' };

const scenarios = new Map<string | undefined, Scenario>([
  ['Ravenlo', { key: 'RAVENLO', bounds: { from: 35, to: 65 } }],
  ['Ravenlo+', { key: 'RAVENLO_PLUS', bounds: { from: 35, to: 75 } }],
  ['Standby', { key: 'STANDBY' }],
]);

const known = (runningScenario: string | undefined) => scenarios.get(runningScenario) ?? OFF;

/** The texts for an inverter's scenario with a water heater. */
export const scenarioTexts = (runningScenario: string | undefined) => {
  const key = `HW.SMART_ENERGY.${known(runningScenario).key}`;
  return { name: translate(key), description: translate(`${key}_DESCRIPTION`) };
};

export const scenarioBounds = (runningScenario: string | undefined) => known(runningScenario).bounds;

/** The progress of the water's temperature, from 0 to 1. */
export function scenarioProgress(bounds: Bounds | undefined, celsius: number | undefined) {
  if (!bounds || celsius === undefined) return 0;
  return Math.max(0, Math.min(1, (celsius - bounds.from) / (bounds.to - bounds.from)));
}
