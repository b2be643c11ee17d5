export const DELETE_ITEM = 'deleteItem';

export interface QuantityRules {
  /** The allowed values, in ascending order. */
  valuesList?: readonly number[];
  /** The lower limit when there's no list. */
  minValue?: number;
  /** A step below the lowest value asks to remove the item. */
  isShoppingList?: boolean;
}

/**
 * The new value after a press on plus (1) or minus (-1). At the end of a list it returns that end; undefined where no
 * step is possible.
 */
export function stepQuantity(value: number, by: 1 | -1, { valuesList, minValue = 1, isShoppingList }: QuantityRules) {
  if (valuesList)
    return valuesList.includes(value) ? (valuesList[valuesList.indexOf(value) + by] ?? value) : valuesList[0];
  if (by > 0 || value + by >= minValue) return value + by;
  return isShoppingList ? DELETE_ITEM : undefined;
}
