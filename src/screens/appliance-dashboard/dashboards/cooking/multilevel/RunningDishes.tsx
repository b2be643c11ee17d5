import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { DEMO_MINUTES } from '@/appliances/demo/simulations/cycles';
import { useMinutesLeft } from '@/appliances/hooks/useMinutesLeft';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import '@/services/clients/recipes/recipeTexts';
import { isHeating } from '../../ovens/dashboard/model/runningCommand';
import { programDuration, shelfLabel, timeLeftText, titleOf, type Dish } from './model/dishes';
import { useOpenDish } from './useOpenDish';

/** The demo's oven finishes in a few minutes, so the dishes' durations are scaled down. */
const asInDemo = (dishes: readonly Dish[]) =>
  dishes.map((dish) => ({ ...dish, duration: Math.ceil((dish.duration * DEMO_MINUTES) / programDuration(dishes)) }));

/** The dishes in the oven, each with its remaining time. */
export function RunningDishes({ dishes: sent }: { dishes: readonly Dish[] }) {
  const dishes = useAppSelector(demoSlice.selectors.getIsDemoMode) ? asInDemo(sent) : sent;
  const phase = useAppSelector(activeApplianceStatus);
  const minutesLeft = useMinutesLeft(isHeating(phase)) ?? undefined;
  const openDish = useOpenDish();

  function labelOf(dish: Dish) {
    const time = timeLeftText(dish, dishes, phase === 'SCHEDULED' ? undefined : minutesLeft);
    return `${time}\u00A0${translate('GLOBALS.GENERAL.LEFT')}`;
  }

  return (
    <List.Item>
      {dishes.map((dish) => (
        <Item.Semantic
          key={dish.level}
          title={titleOf(dish)}
          description={translate(shelfLabel(dish.level - 1))}
          feedback={{ label: labelOf(dish) }}
          interactionType="navigation"
          onPress={() => openDish(dish, { noAddRecipeToMultilevelCookingSession: true })}
          testID={`dish-${dish.level}`}
        />
      ))}
    </List.Item>
  );
}
