/** A position for a piece of crockery. */
export interface DishPosition {
  image?: string;
  /** A value of `BasketPositions`. */
  basket: string;
}

/** The positions for something in a dishwasher. If there are none, the tips can explain why. */
export interface DishPositions {
  /** Names of accessories to show. */
  images: string[];
  positions: DishPosition[];
  /** Text keys, like the names of the pieces. texts: DISH_PLACER.TIP.*, DW_CMD&CTRL.DISH_PLACER_TYPOLOGIES.* */
  tips: string[];
}
