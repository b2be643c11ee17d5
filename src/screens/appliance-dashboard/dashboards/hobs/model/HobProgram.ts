import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { getIhProgramFamily, IhProgramFamily } from './IhProgramFamily';

export const MANUAL_PROGRAM = 'PROGRAMS.IH.IOT_STANDARD_MANUAL';

/** A start command without its coil: a new one, one from the history, or one created from a zone's status. */
export interface HobProgram
  extends
    Pick<CommandPayload, 'parameters' | 'ancillaryParameters'>,
    Partial<Omit<CommandPayload, 'parameters' | 'ancillaryParameters'>> {
  /** For a recipe, one entry per step. */
  recipeSteps?: readonly unknown[];
}

export function ancillaryOf({ ancillaryParameters }: Partial<HobProgram>, name: string) {
  const value = ancillaryParameters?.[name];
  return typeof value === 'object' ? undefined : value;
}

export const isRecipeProgram = (program: HobProgram) =>
  ancillaryOf(program, 'programFamily')?.includes(IhProgramFamily.RECIPE) ?? false;

export const isSpecialProgram = (program: HobProgram) =>
  getIhProgramFamily(ancillaryOf(program, 'programFamily')) === IhProgramFamily.SPECIAL;

/** Only set for a recipe that was started from the app. */
export const portionsOf = (program: HobProgram | undefined) => program && ancillaryOf(program, 'portion');

export const cooksWithProbe = (program: HobProgram | undefined) => program?.parameters.probe === '1';
