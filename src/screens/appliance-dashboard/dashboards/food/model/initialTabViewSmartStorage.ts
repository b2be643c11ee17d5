/**
 * Numbers the two views, the inventory as 0 and the shopping list as 1.
 */
export const initialTabViewSmartStorage = { INVENTORY: 0, SHOPPINGLIST: 1 } as const;
export type initialTabViewSmartStorage = (typeof initialTabViewSmartStorage)[keyof typeof initialTabViewSmartStorage];
