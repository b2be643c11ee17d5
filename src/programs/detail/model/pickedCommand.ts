import type { CommandSource } from '../../engine/model/ProgramCommand';
import { textsOf } from '../../engine/model/values';
import type { ProgramDetailParams } from './routes';

/** The program that a route brings. A tailored suggestion has its own temperature and spin. */
export function pickedCommand({
  selectedCommandValues: picked,
  newTemp,
  newSpins,
}: ProgramDetailParams): CommandSource {
  const suggested = textsOf({ temp: newTemp, spinSpeed: newSpins });
  if (Object.keys(suggested).length === 0) return picked;
  return { ...picked, command: { ...picked.command, parameters: { ...picked.command?.parameters, ...suggested } } };
}
