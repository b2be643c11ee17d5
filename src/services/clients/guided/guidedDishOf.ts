import { ovenDishCard, ovenDishes, ovenDishId } from '../../model/guided/ovenDishes';

/** A dish of guided cooking, as a person's own durations list it. */
export function guidedDishOf(id: string) {
  const dish = ovenDishes.find((each) => ovenDishId(each) === id);
  return dish && { ...ovenDishCard(dish), probe: false, cookingTime: dish.minutes };
}
