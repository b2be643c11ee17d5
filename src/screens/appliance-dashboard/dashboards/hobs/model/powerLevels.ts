import type { Hob } from './Hob';

export const POWER_LEVELS = ['1', '2', '3', '4', '5'] as const;
export type PowerLevel = (typeof POWER_LEVELS)[number];

const usual: Record<PowerLevel, number> = { 1: 2.5, 2: 3.5, 3: 4.5, 4: 5.5, 5: 7.2 };
const combined: Record<PowerLevel, number> = { 1: 2, 2: 3, 3: 4.5, 4: 6.8, 5: 7.4 };

/** The hob's maximum consumption per hour, in kWh. */
export const energyOf = (level: PowerLevel, { zoneCombination }: Hob) => (zoneCombination ? combined : usual)[level];

/**
 * The parameters of a start command that only sets the power limit; all others are "0". Undefined if the hob's programs
 * have no such parameter.
 */
export function powerLimitParameters({ programs }: Hob, level: PowerLevel) {
  const [first] = Object.values(programs ?? {});
  const names = Object.keys(first?.parameters ?? {});
  if (!names.includes('powerManagement')) return undefined;
  return { ...Object.fromEntries(names.map((name) => [name, '0'])), powerManagement: level };
}
