import { translate } from '@/app/core/translate';
import {
  catalogueIdOf,
  CLUSTER_NAMES,
  type Candidate,
  type ClusterName,
  type ClusterRecipe,
  type Clusters,
} from '@/services/model/records/ovenCamera';
import type { CookingCommand } from '../../model/CookingCommand';

/** The oven's standard program for each kind of dish, used if no recipe matches. */
const plainPrograms: Record<ClusterName, string> = {
  MEAT_POULTRY: 'ROAST_MEAT',
  FISH_SEA_FOOD: 'FISH',
  VEGETABLES: 'VEGETABLES',
  PIZZA_FOCACCIA: 'PIZZA',
  BREAD_PASTA: 'BREAD',
  SAVOURY_TARTS_PIES: 'CONVENTIONAL',
  SWEET_BAKERY: 'CAKE',
};

const nameOf = (cluster: string) => CLUSTER_NAMES.find((name) => cluster.includes(name));

export const clusterTitle = (cluster: string) => translate(`OV.TOLVITASTE.CLUSTER.${nameOf(cluster) ?? 'OTHER'}`);
export const plainProgramOf = (cluster = '') => `PROGRAMS.OV.${plainPrograms[nameOf(cluster) ?? 'SAVOURY_TARTS_PIES']}`;
export const idRefOf = ({ id }: ClusterRecipe) => `${id}#OV`;

/** The valid part of the response; undefined if there is none. */
export function readClusters(answer: Clusters | undefined): Clusters | undefined {
  const usable = Object.entries(answer ?? {})
    .map(([key, recipes]) => [key, Array.isArray(recipes) ? recipes.filter((recipe) => recipe?.id) : []] as const)
    .filter(([, recipes]) => recipes.length > 0);
  return usable.length > 0 ? Object.fromEntries(usable) : undefined;
}

const likeliestFirst = (classification: readonly Candidate[]) =>
  classification
    .filter(({ confidence }) => confidence > 0)
    .sort((one, other) => Math.abs(1 - one.confidence) - Math.abs(1 - other.confidence))
    .map(({ recipeId }) => catalogueIdOf(recipeId));

/** The recipe in a cluster that the camera's classification rates highest. */
export const getTolvitasteRecipesMatch = (classification: readonly Candidate[], clusters: Clusters, cluster: string) =>
  likeliestFirst(classification)
    .map((id) => clusters[cluster]?.find((recipe) => recipe.id === id))
    .find((recipe) => recipe !== undefined);

/** All clusters, starting with those of the camera's candidates. Empty if none of the candidates is known. */
export function clustersByLikeness(classification: readonly Candidate[], clusters: Clusters) {
  const keys = Object.keys(clusters);
  const likely = likeliestFirst(classification).flatMap((id) =>
    keys.filter((key) => clusters[key]?.some((recipe) => recipe.id === id)),
  );
  return likely.length > 0 ? [...new Set([...likely, ...keys])] : [];
}

export function isRecognitionCommand(command: CookingCommand | undefined) {
  const family = command?.ancillaryParameters?.programFamily;
  return typeof family === 'string' && /tolvitaste/i.test(family);
}

export type History = readonly ({ command?: CookingCommand } | null)[];

/** The recipes of the recognised dishes in the history; undefined for a recipe that isn't in the catalogue any more. */
export function getLastTolvitasteRecipesLaunched(history: History = [], clusters?: Clusters) {
  if (!clusters) return [];
  const recipes = Object.values(clusters).flat();
  return history
    .flatMap((entry) => (entry?.command && isRecognitionCommand(entry.command) ? [entry.command] : []))
    .map(({ recipeId, parameters, programName = '' }) => {
      const recipe = recipes.find((known) => known?.id === String(recipeId ?? parameters?.recipeId));
      return (
        recipe && { title: translate(recipe.pr_name || programName), imagePath: recipe.image, idRef: idRefOf(recipe) }
      );
    });
}
