/** A place for a piece of crockery. */
export interface DishPosition {
  image?: string;
  /** A value of `BasketPositions`. */
  basket: string;
}

/** Where something goes in a dishwasher. Without a place for it, the tips may say why. */
export interface DishPositions {
  /** Names of accessories to show. */
  images: string[];
  positions: DishPosition[];
  /** Keys, as the names of the pieces are. texts: DISH_PLACER.TIP.*, DW_CMD&CTRL.DISH_PLACER_TYPOLOGIES.* */
  tips: string[];
}
