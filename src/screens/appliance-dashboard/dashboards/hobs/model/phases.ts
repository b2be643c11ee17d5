export const PHASES = [1, 2, 3, 4, 5] as const;

/** A command's parameters, or a recipe's coil configuration. */
export type PhaseValues = Readonly<Record<string, string | number | undefined>>;

export interface CookingPhase {
  phase: number;
  power?: number;
  /** In minutes. */
  duration?: number;
  temp?: number;
  /** The temperature is that of the food's core, which ends the phase. */
  isCore?: boolean;
  /** The number of the recipe's step that it cooks. */
  step?: number;
}

export const phaseValue = (values: PhaseValues | undefined, phase: unknown, name: 'Power' | 'Time' | 'Temp') =>
  Number(values?.[`prPhase${String(phase)}_${name}`]) || undefined;

const HOTTEST_CORE = 100;

/**
 * With the probe, the last temperature that a core can have is the core's. Others are the pan's, unless there's no such
 * temperature: then the probe is in what cooks hotter, such as jam.
 */
export function phasesOf(values: PhaseValues | undefined): CookingPhase[] {
  const phases = PHASES.map((phase) => ({
    phase,
    power: phaseValue(values, phase, 'Power'),
    duration: phaseValue(values, phase, 'Time'),
    temp: phaseValue(values, phase, 'Temp'),
  }));
  const measured = phases.filter(({ temp }) => temp);
  const core = values?.probe === '1' && (measured.findLast(({ temp = 0 }) => temp <= HOTTEST_CORE) ?? measured.at(-1));
  return phases.map((phase) => (phase === core ? { ...phase, isCore: true } : phase));
}

export const isUsed = ({ power, duration, temp }: CookingPhase) => Boolean(power || duration || temp);

export const minutesOf = (phases: readonly CookingPhase[]) =>
  phases.reduce((sum, { duration = 0 }) => sum + duration, 0);

/**
 * Whether a phase has no duration, because it ends by the probe or manually. The total duration is then only a minimum.
 */
export const isOpenEnded = (phases: readonly CookingPhase[]) =>
  phases.some((phase) => isUsed(phase) && !phase.duration);

export const getSumOfAllDurationPhase = (parameters: PhaseValues | undefined) => minutesOf(phasesOf(parameters));
