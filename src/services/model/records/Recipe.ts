/** A recipe as lists show it. Its texts go through `translate`. */
export interface Recipe {
  /** Number, "#" and appliance type: "100#OV". */
  idRef: string;
  title: string;
  description?: string;
  difficulty?: string;
  course?: string;
  mainIngredient?: string;
  image?: string;
  /** Minutes from the first cut to the table. */
  duration?: number;
  /** Minutes for so many portions. */
  [cooking: `cookingTimex${number}`]: number | null | undefined;
  /** Of a hob's recipe: the code and the short name of the program that cooks it. */
  prCode?: string;
  prName?: string;
  /** The series that a small appliance's recipe is written for. */
  productType?: string;
  probe?: boolean;
  steam?: boolean;
  multilevel?: boolean;
  /** The address of its video. */
  video?: string;
  favourite?: boolean;
  /** Found by ingredients: how many it has, and how many of them were named. */
  recipeIngredients?: number;
  nIngredients?: number;
}

export interface RecipeIngredient {
  /** Gives the order. */
  id: number;
  title: string;
  /** A number or a fraction such as "1/2", for the recipe's `portions`. Absent for what goes by taste. */
  quantity?: string | number;
  unit?: string;
}

export interface RecipeStep {
  id?: number;
  /** Counted from 1. */
  nStep?: number;
  description?: string;
  descr?: string;
  /** The step needs the appliance. */
  appliance?: boolean;
  actionType?: string;
  /** "RECIPES.COOKING_MODE." and the mode. It wins over `cooking_mode`. */
  cookingMode?: string;
  cooking_mode?: string;
  temperature?: number | null;
  /** Seconds for microwaves and blenders, else minutes. */
  time?: number | string;
  temperatureProbe?: number;
  power?: number;
  temperaturePyro?: number;
  timePyro?: number;
  temperatureCata?: number;
  timeCata?: number;
  temperatureVision?: number;
  timeVision?: number;
  temperature_kivra7?: number;
  infusion_time_kivra5?: number | null;
  infusion_time_kivra7?: number | null;
  temp_freezer?: number | null;
  temp_tar_nix?: number | null;
  link_video?: string;
  image?: string;
}

/** A recipe with all that it takes to cook it. */
export interface RecipeRecord extends Recipe {
  cost?: string;
  /** The number of portions that `ingredients` are weighed for. */
  portions?: number;
  ingredients?: readonly RecipeIngredient[];
  steps?: readonly RecipeStep[];
  /** A kettle's steps for so many portions. */
  [steps: `stepsx${number}`]: readonly RecipeStep[] | undefined;
  /** Its presence offers that many portions. */
  [preparation: `preparationTimex${number}`]: number | null | undefined;
  preparationTime?: number | string;
  cookingTime?: number | string;
  /** The `jugType`s of a blender in which it can be made. */
  jugCompatibility?: readonly string[];
  /** The minutes for which this person cooks it. */
  userCookingData?: { duration?: number };
  /** The appliance that it was opened for. */
  macAddress?: string;
}

/** A recipe that was cooked: one of the catalogue, alone or wrapped, or an own one that `id_ref` names. */
export interface CookedRecipe extends Partial<Recipe> {
  id_ref?: string;
  recipe?: Recipe & { id_ref?: string };
  /** When it was started. */
  timestamp?: string;
}

export interface OwnRecipeStep {
  /** A key of the appliance's programs. */
  cookingProgram?: string;
  temperature?: number;
  /** Minutes. */
  duration?: number;
  temperatureTargetProbe?: number;
  preheatStatus?: string | number;
  note?: string;
  /** On a hob. */
  power?: number;
  probeTemperature?: number;
  prCode?: string | number;
  prPosition?: string | number;
  probe?: number;
  tempSelEmployedProbe1?: number | string;
}

/** What a person has composed, before the cloud has given it an id. */
export interface OwnRecipeDraft {
  applianceType: string;
  seriesVersion?: string;
  recipeName?: string;
  name?: string;
  steps: readonly OwnRecipeStep[];
  probe?: boolean | number;
}

export interface OwnRecipe extends OwnRecipeDraft {
  id: string;
}

/** An entry of the catalogue of ingredients. `label` is "RECIPE.INGREDIENTS." and its `name`. */
export interface CatalogueIngredient {
  id: number;
  name: string;
  label: string;
}

/** The phases of a hob's recipe, "prPhase1_Power" to "prPhase5_Temp", by its `idRef`. */
export type CoilConfiguration = Record<
  string,
  { [phase: `prPhase${number}_${'Power' | 'Time' | 'Temp'}`]: string | undefined } | undefined
>;

export type DurationCategory = 'recipes' | 'programs';

/** How long a person cooks something, beside how long it's meant to take. Both in minutes. */
export interface PersonalDuration {
  /** A recipe's `idRef`, or a choice of guided cooking. */
  id: string;
  /** Of a recipe. */
  title?: string;
  image?: string;
  duration: number;
  defaultDuration: number;
  probe?: boolean;
}

export interface PersonalDurations {
  category: DurationCategory;
  items: readonly PersonalDuration[];
}

/** How often a hob has cooked a program or a recipe. */
export interface HobStatistic {
  counter: number;
  programName: string;
  prCode?: string;
  mainIngredient?: string;
}
