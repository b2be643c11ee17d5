import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { buildCommand, commandStamp } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { CommandName, type CommandPayload, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import type { RecipeStep } from '@/services/model/records/Recipe';
import { recipeNumberOf } from './model/recipePrograms';

export type RecipePayload = CommandPayload & {
  manualRunningCommand?: unknown;
  /** A command for each step, where the appliance takes them one by one. */
  recipeSteps?: CommandPayload[];
};

/** A start as a recipe's page has prepared it. */
export type RecipeStart = Partial<SendCommandRequest> & { sendCommandPayload: RecipePayload };

/** A hob's cooking goes by the name of its program. */
export function getCookingTitle({ sendCommandPayload }: RecipeStart, applianceType: string | undefined, title: string) {
  if (applianceType !== 'IH') return translate(title);
  const { manualRunningCommand, programName } = sendCommandPayload;
  return translate(manualRunningCommand || !programName ? 'IH.COOKING_DETAIL.MANUAL_COOKING' : programName);
}

/** Sends a start under its title, and leads to the dashboard, which follows it. */
export function sendCommandFromUtils(
  send: (request: SendCommandRequest) => unknown,
  start: RecipeStart,
  prStr: string,
  { macAddress }: Pick<Appliance, 'macAddress'>,
  navigation: Pick<typeof NavigationService, 'navigate'> = NavigationService,
) {
  const { sendCommandPayload: payload } = start;
  send({
    applianceMacAddress: macAddress,
    ...start,
    commandName: CommandName.startProgram,
    sendCommandPayload: { ...payload, attributes: { ...payload.attributes, prStr }, ...commandStamp(macAddress) },
  });
  navigation.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard });
}

const cooksRecipe = ({ parameters, ancillaryParameters }: CommandDefinition, number: string) =>
  ['fixed', 'enum'].includes(parameters?.prCode?.typology ?? '') &&
  parameters?.recipeId?.typology === 'fixed' &&
  parameters.recipeId.fixedValue === number &&
  String(ancillaryParameters?.programFamily?.defaultValue).includes('recipe');

/** A start for each step in which the microwave cooks. They differ in their seconds only. */
export function getCommandMWRecip(
  programs: ApplianceCommands['startProgram'] = {},
  _unused: unknown,
  steps: readonly RecipeStep[] | undefined,
  recipeId: string,
  macAddress: string | undefined,
): CommandPayload[] | undefined {
  if (!steps?.length) return undefined;
  const number = String(Number.parseInt(recipeNumberOf(recipeId), 10));
  const [programName, definition] =
    Object.entries(programs).find(([, program]) => program && cooksRecipe(program, number)) ?? [];
  if (!macAddress || !definition) return [];

  const appliance = { macAddress, applianceTypeName: 'MW' } as const;
  return steps
    .filter(({ cookingMode }) => cookingMode)
    .map(({ time }) => {
      const command = buildCommand({ appliance, commandName: 'startProgram', definition, programName, recipeId });
      return time ? { ...command, parameters: { ...command.parameters, prTime: String(time) } } : command;
    });
}

/** Renews the stamps of the payload's steps, in place, before `onStamped` sends it. */
export function sendRecipeCommand(
  payload: RecipePayload,
  _recipeId: string,
  macAddress: string,
  _unused: unknown,
  _alsoUnused: unknown,
  onStamped: () => void,
) {
  const stamp = commandStamp(macAddress);
  for (const step of payload.recipeSteps ?? []) Object.assign(step, stamp);
  onStamped();
}
