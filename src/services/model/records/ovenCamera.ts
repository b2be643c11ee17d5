/** In the order in which they are shown. A cluster's key contains one of them. */
export const CLUSTER_NAMES = [
  'MEAT_POULTRY',
  'FISH_SEA_FOOD',
  'VEGETABLES',
  'PIZZA_FOCACCIA',
  'BREAD_PASTA',
  'SAVOURY_TARTS_PIES',
  'SWEET_BAKERY',
] as const;
export type ClusterName = (typeof CLUSTER_NAMES)[number];

/** A dish that an oven's camera can recognise. */
export interface ClusterRecipe {
  /** "3" followed by the camera's number for the dish, which has at least two digits. */
  id: string;
  /** The text key of its name. */
  pr_name: string;
  image: string;
}

export type Clusters = Readonly<Record<string, readonly ClusterRecipe[] | undefined>>;

/** A dish that the camera may have recognised. */
export interface Candidate {
  recipeId: string | number;
  /** From 0 to 1. */
  confidence: number;
}

export interface TimelapseRecord {
  id: string | number;
  thumbnail_src: string;
  video_src: string;
  /** Seconds. */
  duration: number | string;
  timestamp: string | number;
}

export const catalogueIdOf = (recipeId: Candidate['recipeId']) => `3${String(recipeId).padStart(2, '0')}`;
