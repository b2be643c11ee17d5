import type { Hob } from './Hob';
import { MANUAL_PROGRAM, type HobProgram } from './HobProgram';

/** The program with another first phase. A value that it doesn't carry is never added, and 0 changes nothing. */
export function withFirstPhase(program: HobProgram, chosen: { power?: number; duration?: number } = {}): HobProgram {
  const changes = Object.entries({ prPhase1_Power: chosen.power, prPhase1_Time: chosen.duration })
    .filter(([name, value]) => value && program.parameters[name])
    .map(([name, value]) => [name, String(value)]);
  return { ...program, parameters: { ...program.parameters, ...Object.fromEntries(changes) } };
}

export const maxMinutesOf = ({ programs }: Hob, programName = MANUAL_PROGRAM) =>
  Number(programs?.[programName]?.parameters?.prPhase1_Time?.maximumValue) || undefined;

/** The number by which a zone is shown: its place in the model's map. */
export const shownCoilNumber = ({ skeuMappingValue }: Hob, coil: number) =>
  skeuMappingValue ? skeuMappingValue.indexOf(String(coil)) + 1 : coil;
