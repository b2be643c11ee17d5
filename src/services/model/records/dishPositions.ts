/** A picture's URL, or a record with that and the basket. The names of its members aren't known. */
export type DishPosition = string | Readonly<Record<string, unknown>>;

/** The positions for something in a dishwasher. If there are none, the tips can explain why. */
export interface DishPositions {
  /** Names of accessories to show. */
  images: string[];
  positions: DishPosition[];
  /** Text keys, like the names of the pieces. texts: DISH_PLACER.TIP.*, DW_CMD&CTRL.DISH_PLACER_TYPOLOGIES.* */
  tips: string[];
}
