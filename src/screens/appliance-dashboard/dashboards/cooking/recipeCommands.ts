/*
 * Turns a recipe into start commands. For a cooking prepared by a recipe's page, one function
 * finds the title and another sends the command with a title and leaves the page. For a microwave,
 * the program that belongs to the recipe is looked up first, and a command is then built from it
 * for each step that cooks. Those commands are returned to the caller, not sent.
 */
import { translate } from '@/app/core/translate';
import { buildCommand, commandStamp } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { CommandName, type CommandPayload, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import type { RecipeStep } from '@/services/model/records/Recipe';
import { recipeNumberOf } from './model/recipePrograms';

/**
 * Only whether the flag is truthy matters, so its type is left open.
 */
type RecipePayload = CommandPayload & { manualRunningCommand?: unknown };

/** The start command as prepared by a recipe's page. */
export type RecipeStart = Partial<SendCommandRequest> & { sendCommandPayload: RecipePayload };

/** The title for a running recipe. A hob shows the name of its program instead. */
export function getCookingTitle({ sendCommandPayload }: RecipeStart, applianceType: string | undefined, title: string) {
  if (applianceType !== 'IH') return translate(title);
  const { manualRunningCommand, programName } = sendCommandPayload;
  // Manual cooking wins over a program name, and also stands in for a missing one.
  return translate(manualRunningCommand || !programName ? 'IH.COOKING_DETAIL.MANUAL_COOKING' : programName);
}

/** Sends the start command with its title, then opens the dashboard, which shows the progress. */
export function sendCommandFromUtils(
  send: (request: SendCommandRequest) => unknown,
  start: RecipeStart,
  prStr: string,
  { macAddress }: Pick<Appliance, 'macAddress'>,
  leave: () => void = showDashboard,
) {
  const { sendCommandPayload: payload } = start;
  // The order of the spreads matters. An address in `start` replaces the default one, but the
  // command name and the new stamp come later and so override what was prepared. New objects are
  // built at each level, so the caller's `start` stays unchanged.
  send({
    applianceMacAddress: macAddress,
    ...start,
    commandName: CommandName.startProgram,
    sendCommandPayload: { ...payload, attributes: { ...payload.attributes, prStr }, ...commandStamp(macAddress) },
  });
  // Doesn't wait for the result of `send`; the page is left as soon as the command has been handed
  // over.
  leave();
}

/**
 * The recipe's number must be fixed in the program and equal as text, so '0123' doesn't match
 * '123'. A missing family becomes the text 'undefined', which doesn't contain 'recipe' and so is
 * refused.
 */
const cooksRecipe = ({ parameters, ancillaryParameters }: CommandDefinition, number: string) =>
  ['fixed', 'enum'].includes(parameters?.prCode?.typology ?? '') &&
  parameters?.recipeId?.typology === 'fixed' &&
  String(parameters.recipeId.fixedValue) === number &&
  String(ancillaryParameters?.programFamily?.defaultValue).includes('recipe');

/** One start command for each step that uses the microwave. They differ in their duration only. */
export function getCommandMWRecip(
  programs: ApplianceCommands['startProgram'] = {},
  _unused: unknown,
  steps: readonly RecipeStep[] | undefined,
  recipeId: string,
  macAddress: string | undefined,
): CommandPayload[] | undefined {
  // Undefined means that there are no steps at all. An empty list means that there are steps but
  // nothing to start.
  if (!steps?.length) return undefined;
  // Parsing drops leading zeros: '0123#MW' is looked up as '123'.
  const number = String(Number.parseInt(recipeNumberOf(recipeId), 10));
  const [programName, definition] =
    Object.entries(programs).find(([, program]) => program && cooksRecipe(program, number)) ?? [];
  // Without an address or a matching program no command can be built, even if the steps would
  // cook.
  if (!macAddress || !definition) return [];

  const appliance = { macAddress, applianceTypeName: 'MW' } as const;
  // Steps without a `cookingMode` don't use the microwave and are skipped; the others keep their
  // order.
  return steps
    .filter(({ cookingMode }) => cookingMode)
    .map(({ time }) => {
      const command = buildCommand({ appliance, commandName: 'startProgram', definition, programName, recipeId });
      // A step's time of 90 becomes the string '90'. If it's missing or 0, the duration that
      // `buildCommand` took from the program stays.
      return time ? { ...command, parameters: { ...command.parameters, prTime: String(time) } } : command;
    });
}
