export const DELETE_ITEM = 'deleteItem';

export interface QuantityRules {
  /** The only values that there are, in their order. */
  valuesList?: readonly number[];
  /** Without a list. */
  minValue?: number;
  /** Below the lowest value the item is to go. */
  isShoppingList?: boolean;
}

/** What a press on plus (1) or minus (-1) asks for. A list's ends give themselves; nothing where no step is possible. */
export function stepQuantity(value: number, by: 1 | -1, { valuesList, minValue = 1, isShoppingList }: QuantityRules) {
  if (valuesList)
    return valuesList.includes(value) ? (valuesList[valuesList.indexOf(value) + by] ?? value) : valuesList[0];
  if (by > 0 || value + by >= minValue) return value + by;
  return isShoppingList ? DELETE_ITEM : undefined;
}
