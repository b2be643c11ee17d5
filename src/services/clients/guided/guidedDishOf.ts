import { ovenDishCard, ovenDishes, ovenDishId } from '../../model/guided/ovenDishes';

/** A dish of guided cooking, in the format of a person's own cooking times. */
export function guidedDishOf(id: string) {
  const dish = ovenDishes.find((each) => ovenDishId(each) === id);
  return dish && { ...ovenDishCard(dish), probe: false, cookingTime: dish.minutes };
}
