import { withTimeInHand } from '@/services/model/guided/timeInHand';
import type { Hob } from './Hob';
import { cooksWithProbe, MANUAL_PROGRAM, type HobProgram } from './HobProgram';

/** Changes the program's first phase. Parameters that the program doesn't have aren't added, and 0 changes nothing. */
export function withFirstPhase(
  { programs }: Hob,
  program: HobProgram,
  chosen: { power?: number; duration?: number } = {},
): HobProgram {
  const taken = programs?.[program.programName ?? '']?.parameters ?? program.parameters;
  const changes = Object.entries({ prPhase1_Power: chosen.power, prPhase1_Time: chosen.duration })
    .filter(([name, value]) => value && taken[name])
    .map(([name, value]) => [name, String(value)]);
  return { ...program, parameters: { ...program.parameters, ...Object.fromEntries(changes) } };
}

export const maxMinutesOf = ({ programs }: Hob, programName = MANUAL_PROGRAM) =>
  Number(programs?.[programName]?.parameters?.prPhase1_Time?.maximumValue) || undefined;

/** The core ends a program with the probe. Its time only has to be long enough, as far as the program allows it. */
export const longestWithProbe = (hob: Hob, programName: string, minutes: number) =>
  Math.min(withTimeInHand(minutes), maxMinutesOf(hob, programName) ?? Infinity);

/** Cooks until the core has this temperature. With 0 it cooks without the probe, and for its own `minutes` again. */
export function withCoreTemperature(hob: Hob, program: HobProgram, target: number, minutes: number): HobProgram {
  const { programName = '', parameters } = program;
  const ownTemperature = hob.programs?.[programName]?.parameters?.prPhase1_Temp?.defaultValue;
  const probe = { probe: target ? '1' : '0', prPhase1_Temp: String(target || ownTemperature || 0) };
  const isNew = !!target && !cooksWithProbe(program);
  const duration = isNew ? longestWithProbe(hob, programName, minutes) : target ? undefined : minutes;
  return withFirstPhase(hob, { ...program, parameters: { ...parameters, ...probe } }, { duration });
}

/** The displayed number of a zone, which depends on the model's mapping. */
export const shownCoilNumber = ({ skeuMappingValue }: Hob, coil: number) =>
  skeuMappingValue ? skeuMappingValue.indexOf(String(coil)) + 1 : coil;
