/** A recipe in a list. Its texts are passed through `translate`. */
export interface Recipe {
  /** Number, "#" and appliance type: "100#OV". */
  idRef: string;
  title: string;
  description?: string;
  difficulty?: string;
  course?: string;
  mainIngredient?: string;
  image?: string;
  /** The total time in minutes, including the preparation. */
  duration?: number;
  /** The minutes for the number of portions in the member's name. */
  [cooking: `cookingTimex${number}`]: number | null | undefined;
  /** For a hob's recipe: the code and the short name of its program. */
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
  /** In a search by ingredients: how many the recipe has, and how many of them were searched for. */
  recipeIngredients?: number;
  nIngredients?: number;
}

export interface RecipeIngredient {
  /** Ingredients are sorted by it. */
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
  /** "RECIPES.COOKING_MODE." and the mode. It takes precedence over `cooking_mode`. */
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

/** A complete recipe, with ingredients and steps. */
export interface RecipeRecord extends Recipe {
  cost?: string;
  /** The number of portions for which the quantities of `ingredients` are given. */
  portions?: number;
  ingredients?: readonly RecipeIngredient[];
  steps?: readonly RecipeStep[];
  /** For a kettle: the steps for the number of portions in the member's name. */
  [steps: `stepsx${number}`]: readonly RecipeStep[] | undefined;
  /** If it's set, the person can choose that number of portions. */
  [preparation: `preparationTimex${number}`]: number | null | undefined;
  preparationTime?: number | string;
  cookingTime?: number | string;
  /** The `jugType`s of a blender in which it can be made. */
  jugCompatibility?: readonly string[];
  /** The person's own cooking time in minutes. */
  userCookingData?: { duration?: number };
  /** The appliance that it was opened for. */
  macAddress?: string;
}

/** A recipe that was cooked: one of the catalogue, directly or in `recipe`, or an own one with the id `id_ref`. */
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

/** A person's own recipe before it's saved, so without an id. */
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

/** The phases of each hob recipe, from "prPhase1_Power" to "prPhase5_Temp". The key is the recipe's `idRef`. */
export type CoilConfiguration = Record<
  string,
  { [phase: `prPhase${number}_${'Power' | 'Time' | 'Temp'}`]: string | undefined } | undefined
>;

export type DurationCategory = 'recipes' | 'programs';

/** A person's own cooking time, and the recommended one, both in minutes. */
export interface PersonalDuration {
  /** A recipe's `idRef`, or a choice of guided cooking. */
  id: string;
  /** Only set for a recipe. */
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
