/** Series versions that have another name in the food locator. */
const others: Record<string, string | undefined> = {
  multidoorBrik83Kivra5: 'MultidoorBrik83Kivra5',
  multidoorqv90: 'multidoor3d',
  multidoorqv90b: 'multidoor3d',
};

export const foodLocatorSeries = (series: string | undefined) => (series && others[series]) ?? series;
