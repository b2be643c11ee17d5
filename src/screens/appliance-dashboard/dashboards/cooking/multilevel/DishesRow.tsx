/*
 * Draws a single navigation row for the dishes that are cooking. Its description is a general text
 * until useRunningDishes reports dishes as due, and then it names those by their titles.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import '@/services/clients/recipes/recipeTexts';
import { titleOf, type Dish } from './model/dishes';
import { useRunningDishes } from './useRunningDishes';

/** Leads to the dishes in the oven, and names those that have to come out. */
export function DishesRow({ dishes }: { dishes: readonly Dish[] }) {
  // Keeps the order in which useRunningDishes returns the dishes, and the titles are joined in it.
  // An empty result selects the general description.
  const due = useRunningDishes(dishes).filter(({ isDue }) => isDue);
  return (
    <Item.Semantic
      title={translate('MULTILEVEL.YOUR_DISHES')}
      description={
        due.length > 0
          ? translate('MULTILEVEL.DUE', { dishes: due.map(({ dish }) => titleOf(dish)).join(', ') })
          : translate('MULTILEVEL.YOUR_DISHES_DESCRIPTION')
      }
      leadingIcon={{ iconMonochromeName: 'icon.common.menu' }}
      interactionType="navigation"
      onPress={() => NavigationService.navigate('MultilevelCookingProgramsDetails')}
      testID="running-dishes"
    />
  );
}
