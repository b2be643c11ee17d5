import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { IhProgramFamily } from './IhProgramFamily';

export const MANUAL_PROGRAM = 'PROGRAMS.IH.IOT_STANDARD_MANUAL';

/** A start command without its coil: one just built, one from the history, or one made of what a zone reports. */
export interface HobProgram
  extends
    Pick<CommandPayload, 'parameters' | 'ancillaryParameters'>,
    Partial<Omit<CommandPayload, 'parameters' | 'ancillaryParameters'>> {
  /** Of a recipe, one entry for each step. */
  recipeSteps?: readonly unknown[];
}

export function ancillaryOf({ ancillaryParameters }: Partial<HobProgram>, name: string) {
  const value = ancillaryParameters?.[name];
  return typeof value === 'object' ? undefined : value;
}

export const isRecipeProgram = (program: HobProgram) =>
  ancillaryOf(program, 'programFamily')?.includes(IhProgramFamily.RECIPE) ?? false;

/** Only a recipe that was started from the app has them. */
export const portionsOf = (program: HobProgram | undefined) => program && ancillaryOf(program, 'portion');

export const cooksWithProbe = (program: HobProgram | undefined) => program?.parameters.probe === '1';
