/*
 * Sorts an appliance's programs by the families in their definitions and by the remoteVisible
 * value that tells whether the app may start them. familiesOf reads the families, small predicates
 * test a single value, and the list functions combine both. The lists are new arrays, whereas the
 * sort reorders the one it gets.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { ProgramType } from '../../model/vocabulary';

type Programs = readonly CommandDefinition[];

export const isSpecialProgramCook = (family: unknown) => family === ProgramType.SPECIAL;
export const isRecipeProgramCook = (family: unknown) => family === 'recipe';

/**
 * Without ancillary parameters or a list of families the result is empty, so such a program counts
 * as neither special nor a recipe.
 */
export function familiesOf({ ancillaryParameters }: CommandDefinition) {
  const families = ancillaryParameters?.programFamily?.enumValues;
  return Array.isArray(families) ? families : [];
}

const isSpecial = (program: CommandDefinition) => familiesOf(program).some(isSpecialProgramCook);

/** Whether the app may start it. */
export const isRemoteVisible = ({ ancillaryParameters }: CommandDefinition) =>
  String(ancillaryParameters?.remoteVisible?.fixedValue) === '1';

/**
 * A program without a remoteVisible value is in neither this list nor the standard one, as
 * String(undefined) isn't '1'.
 */
export const getSpecialList = (programs: Programs) => programs.filter(isSpecial).filter(isRemoteVisible);

export const getStandardList = (programs: Programs) =>
  programs.filter((program) => !isSpecial(program) && isRemoteVisible(program));

export const filterProgramsFromRecipes = (programs: Programs) =>
  programs.filter((program) => !familiesOf(program).some(isRecipeProgramCook));

/** Moves the special programs to the top. Sorts in place. */
export const sortBySpecial = (programs: CommandDefinition[]) =>
  programs.sort((one, other) => Number(isSpecial(other)) - Number(isSpecial(one)));

/** Whether its definition explicitly forbids a start by the app. */
export const isAtOvenOnly = (program: CommandDefinition) =>
  !!program.ancillaryParameters?.remoteVisible && !isRemoteVisible(program);
