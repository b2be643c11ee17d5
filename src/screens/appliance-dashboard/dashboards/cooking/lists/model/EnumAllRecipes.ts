/** What the list of recipes shows. */
export const EnumAllRecipes = { FAVORITE: 'FAVORITE', WITH_VIDEO: 'WITH_VIDEO', ALL: 'ALL' } as const;
export type EnumAllRecipes = keyof typeof EnumAllRecipes;
