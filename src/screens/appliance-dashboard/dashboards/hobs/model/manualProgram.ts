import type { Hob } from './Hob';
import { MANUAL_PROGRAM, type HobProgram } from './HobProgram';

/** Changes the program's first phase. Parameters that the program doesn't have aren't added, and 0 changes nothing. */
export function withFirstPhase(program: HobProgram, chosen: { power?: number; duration?: number } = {}): HobProgram {
  const changes = Object.entries({ prPhase1_Power: chosen.power, prPhase1_Time: chosen.duration })
    .filter(([name, value]) => value && program.parameters[name])
    .map(([name, value]) => [name, String(value)]);
  return { ...program, parameters: { ...program.parameters, ...Object.fromEntries(changes) } };
}

export const maxMinutesOf = ({ programs }: Hob, programName = MANUAL_PROGRAM) =>
  Number(programs?.[programName]?.parameters?.prPhase1_Time?.maximumValue) || undefined;

/** The displayed number of a zone, which depends on the model's mapping. */
export const shownCoilNumber = ({ skeuMappingValue }: Hob, coil: number) =>
  skeuMappingValue ? skeuMappingValue.indexOf(String(coil)) + 1 : coil;
