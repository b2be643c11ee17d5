import { commandValues } from '@/appliances/model/commandValues';
import { newestFirst } from '@/appliances/model/newestFirst';
import type { CookedRecipe, OwnRecipe, Recipe } from '@/services/model/records/Recipe';
import { textId } from '../../cooking/model/textId';
import type { Hob } from './Hob';
import { ancillaryOf, isRecipeProgram, isSpecialProgram, type HobProgram } from './HobProgram';
import { IhProgramFamily } from './IhProgramFamily';
import { recipeWithCode } from './runningCommands';
import { isOn } from './zoneStatus';

const LAST_CARDS = 8;

/** A running or recent program or recipe on the dashboard. */
export interface HobCard {
  command: HobProgram;
  /** Set while it's running. */
  coil?: number;
  recipe?: { id_ref: string; title?: string };
  ownRecipe?: { id: string; title: string; data?: OwnRecipe };
}

const isProgram = (command: unknown): command is HobProgram =>
  typeof command === 'object' && command !== null && 'programName' in command && 'parameters' in command;

const isStart = (entry: unknown): entry is { command: HobProgram } =>
  typeof entry === 'object' &&
  entry !== null &&
  'command' in entry &&
  isProgram(entry.command) &&
  isOn(entry.command.parameters?.prCode);

/**
 * The program starts among the last command and the history, newest first. Setting the power limit is also sent as a
 * start, but has no program.
 */
export const startedPrograms = (lastSent: HobProgram | undefined, history: readonly unknown[] = []) =>
  newestFirst([{ command: lastSent }, ...history].filter(isStart)).map(({ command }) => command);

/** An earlier start as its program takes it today. Recipes and guided cooking bring their own phases. */
export function asTakenToday({ programs }: Hob, command: HobProgram): HobProgram {
  const definitions = programs?.[command.programName ?? '']?.parameters;
  if (!definitions || isSpecialProgram(command) || isRecipeProgram(command)) return command;
  return { ...command, parameters: commandValues(definitions, { choices: command.parameters }) };
}

export function cardOf(command: HobProgram, recipes: readonly Recipe[], ownRecipes: readonly OwnRecipe[]): HobCard {
  const id = textId(command.ancillaryParameters.uCreateId);
  if (id) {
    const data = ownRecipes.find((own) => own.id === id);
    const title = data?.recipeName ?? data?.name ?? ancillaryOf(command, 'uCreateName') ?? '';
    return { command, ownRecipe: { id, title, data } };
  }
  if (!isRecipeProgram(command)) return { command };
  const known =
    recipes.find(({ idRef }) => idRef === command.recipeId) ?? recipeWithCode(recipes, command.parameters.prCode);
  const idRef = known?.idRef ?? command.recipeId;
  return { command, recipe: idRef ? { id_ref: idRef, title: known?.title } : undefined };
}

function cardOfCooked({ recipe, id_ref, idRef, title = recipe?.title }: CookedRecipe): HobCard[] {
  const reference = recipe?.id_ref ?? recipe?.idRef ?? idRef ?? id_ref;
  if (!reference || !title) return [];
  const command = { parameters: {}, ancillaryParameters: { programFamily: `[${IhProgramFamily.RECIPE}]` } };
  return [{ command, recipe: { id_ref: reference, title } }];
}

export const keyOf = ({ ownRecipe, recipe, command, coil }: HobCard) =>
  String(coil ?? ownRecipe?.id ?? recipe?.id_ref ?? command.programName);

/** Each program and recipe once, with its latest command. Deleted own recipes are left out. */
export function lastCards(
  started: readonly HobProgram[],
  cooked: readonly CookedRecipe[],
  recipes: readonly Recipe[],
  ownRecipes: readonly OwnRecipe[],
) {
  return [...started.map((command) => cardOf(command, recipes, ownRecipes)), ...cooked.flatMap(cardOfCooked)]
    .filter(({ ownRecipe }) => !ownRecipe || ownRecipe.data)
    .filter((card, index, all) => all.findIndex((other) => keyOf(other) === keyOf(card)) === index)
    .slice(0, LAST_CARDS);
}
