/*
 * Builds the toaster's start commands, either from a program name with selected settings or from a
 * recipe id. Both ways end in buildCommand. The first calls it even if the program has no
 * definition, so useToasterStart checks beforehand that the program exists. The second searches
 * for the program itself and returns undefined if it finds none.
 */
import { translate } from '@/app/core/translate';
import { buildCommand } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { CommandName, type CommandPayload } from '@/appliances/model/CommandPayload';
import { getTORecipeIdFromCommand, toasterRecipeTitle } from './model/toasterCommands';

type Toaster = Pick<Appliance, 'macAddress' | 'applianceTypeName'>;
type Options = Record<string, string> | null | undefined;
type Setting = string | number | undefined;

/**
 * The start command of a toaster's program with the selected settings. Settings that the program doesn't have aren't
 * sent.
 */
export function getToasterSendCommandPayload(
  { programName = '' }: { programName?: string },
  appliance: Toaster,
  options: Options,
  commands: ApplianceCommands | undefined,
  commandName: CommandName,
  weight?: Setting,
  shadeLevel?: Setting,
  breadSize?: Setting,
  freshnessLevel?: Setting,
  cookingMode?: Setting,
  tempSel?: Setting,
  prTime?: Setting,
): CommandPayload {
  // The definition is taken from the start programs, whatever commandName is passed.
  const definition = commands?.startProgram?.[programName];
  const settings = Object.entries({ weight, shadeLevel, breadSize, freshnessLevel, cookingMode, tempSel, prTime });
  // The test looks at the definition and not at the value. For a program with only shadeLevel and
  // prTime, just these two are left, and one of them stays even if its value is undefined.
  const choices = Object.fromEntries(settings.filter(([name]) => definition?.parameters?.[name]));
  return buildCommand({
    appliance,
    commandName,
    definition,
    choices,
    options,
    programName,
    prStr: translate(programName),
  });
}

/** The start command of a recipe, if the toaster has a program for it. */
export function getCommandToaster(
  startProgram: ApplianceCommands['startProgram'],
  idRef: string | undefined,
  appliance: Toaster,
  options: Options,
): CommandPayload | undefined {
  // Only the part before the "#" is compared, so '12#TO' is searched for as '12'.
  const [id] = idRef?.split('#') ?? [];
  const found = Object.entries(startProgram ?? {}).find(([, program]) => getTORecipeIdFromCommand(program) === id);
  const title = toasterRecipeTitle(id);
  // A title is required as well as a program, because its translation is sent along as prStr.
  if (!found || !title) return undefined;
  const [programName, definition] = found;
  const commandName = CommandName.startProgram;
  // Although the search used the bare number, recipeId carries the whole reference with its
  // suffix.
  return buildCommand({
    appliance,
    commandName,
    definition,
    options,
    programName,
    prStr: translate(title),
    recipeId: idRef,
  });
}
