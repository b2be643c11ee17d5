/*
 * Builds the commands sent to ovens and microwaves. One function starts from a selected program
 * with the user's choices, or from no program to change settings, and the other from a program's
 * definition with its defaults. Both leave the assembling to `buildCommand` and differ in the
 * definition and choices they hand it.
 */
import { translate } from '@/app/core/translate';
import { buildCommand } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import { CommandName, type AncillaryValues, type CommandPayload } from '@/appliances/model/CommandPayload';
import { commandValues, type Choices } from '@/appliances/model/commandValues';
import type { SelectedProgram } from './model/CookingCommand';
import { getRightOvProgramTitle } from './model/programNames';
import { withoutProposedCore } from './programs/model/cookingDraft';

type Oven = Pick<Appliance, 'macAddress' | 'applianceTypeName' | 'brand'>;

/**
 * Keeps the plain texts and drops other values, such as parameter definitions: { a: '1', b: {} }
 * becomes { a: '1' }. Undefined gives an empty object.
 */
const plainValues = (values: AncillaryValues = {}): Choices =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) => (typeof value === 'string' ? [[name, value]] : [])),
  );

/** Creates the command for an oven or a microwave. Without a program it only changes the `extras`. */
export function getOVpayload(
  selected: SelectedProgram | null | undefined,
  commandName: CommandName,
  commands: ApplianceCommands | undefined,
  appliance: Oven,
  options?: Record<string, string> | null,
  extras?: Choices,
  isRecipe = false,
  prStr = '',
  isGenericProgram = false,
): CommandPayload {
  // Without a selection all of these are empty, so the definition below falls back to the one for
  // settings.
  const { programName, parameters = {}, ancillaryParameters, origin } = selected?.command ?? {};
  // The delay of an earlier start isn't repeated.
  const { delayTime: _delay, ...choices } = parameters;
  // A text key, translated below only if the caller gave no `prStr`. Without a program there is no
  // title.
  const title = programName && getRightOvProgramTitle(appliance, programName, ancillaryParameters?.nameVariants);
  // With a program name, the definition is looked up in this appliance's own start commands and is
  // undefined if the program isn't there. A recipe id among the choices is passed separately only
  // for a recipe.
  const payload = buildCommand({
    appliance,
    commandName,
    definition: programName
      ? commands?.startProgram?.[programName]
      : { ancillaryParameters: commands?.settings?.setParameters?.ancillaryParameters },
    choices,
    ancillaryChoices: { ...plainValues(ancillaryParameters), ...(isGenericProgram && { isGenericProgram: '1' }) },
    options,
    programName,
    prStr: prStr || (title && translate(title)),
    origin,
    recipeId: isRecipe ? choices.recipeId : undefined,
  });
  // The extras are spread last, so they win over a parameter of the same name from the program.
  return { ...payload, parameters: { ...payload.parameters, ...commandValues({}, { choices: extras }) } };
}

/** The start command of a program with its default values. */
export const getOvenStartCommandPayload = (
  macAddress: string,
  commandName: CommandName,
  parameters: ParameterDefinitions | undefined,
  ancillaryParameters: ParameterDefinitions | undefined,
  programName: string,
): CommandPayload =>
  buildCommand({
    appliance: { macAddress, applianceTypeName: ApplianceType.OV },
    commandName,
    definition: { parameters, ancillaryParameters },
    choices: withoutProposedCore({ parameters }),
    programName,
    prStr: translate(programName),
  });
