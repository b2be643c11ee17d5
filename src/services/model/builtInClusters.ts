import { catalogueIdOf, CLUSTER_NAMES, type ClusterName, type Clusters } from './records/ovenCamera';

/** The recipes that the camera recognises, by their numbers, with the names of their pictures. */
const dishes: Record<ClusterName, Record<string, string>> = {
  MEAT_POULTRY: { 100: 'ROAST_CHICKEN', 4: 'ROAST_BEEF', 5: 'LEG_OF_LAMB', 15: 'CHICKEN_WINGS', 16: 'MEATLOAF' },
  FISH_SEA_FOOD: { '01': 'BAKED_SALMON', 7: 'SEA_BREAM', 18: 'COD_CRUST' },
  VEGETABLES: { 8: 'POTATO_GRATIN', 9: 'ROAST_VEGETABLES', 10: 'AUBERGINE_BAKE', 11: 'STUFFED_PEPPERS' },
  PIZZA_FOCACCIA: { 3: 'PIZZA_MARGHERITA', 22: 'FOCACCIA' },
  BREAD_PASTA: { 2: 'LASAGNE', 13: 'MACARONI_CHEESE', 21: 'COUNTRY_LOAF' },
  SAVOURY_TARTS_PIES: { 12: 'QUICHE', 14: 'COTTAGE_PIE' },
  SWEET_BAKERY: { 23: 'APPLE_PIE', 24: 'BROWNIES', 25: 'LEMON_CAKE', 26: 'COOKIES', 27: 'BLUEBERRY_MUFFINS' },
};

export const clusterKeyOf = (name: ClusterName) => `OV.TOLVITASTE.CLUSTER.${name}`;

/** Used when the cloud returns no catalogue. */
export const builtInClusters: Clusters = Object.fromEntries(
  CLUSTER_NAMES.map((name) => [
    clusterKeyOf(name),
    Object.entries(dishes[name]).map(([number, picture]) => ({
      id: catalogueIdOf(number),
      pr_name: `RECIPE.${number}#OV.TITLE`,
      image: `images/recipe_${picture}`,
    })),
  ]),
);
