import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeOfDay, timeText } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { DEMO_MINUTES } from '@/appliances/demo/simulations/cycles';
import { useMinutesLeft, useProgramEnd } from '@/appliances/hooks/useMinutesLeft';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import '@/services/clients/recipes/recipeTexts';
import { isHeating } from '../../ovens/dashboard/model/runningCommand';
import { hobsSlice } from '../state/hobsSlice';
import { minutesLeftOf, programDuration, timeLeftText, titleOf, type Dish } from './model/dishes';
import { DishFace, frame } from './ShelfCard';
import { getSession } from './state/multilevelFacts';
import { useOpenDish } from './useOpenDish';

/** The demo's oven finishes in a few minutes, so the dishes' durations are scaled down. */
const asInDemo = (dishes: readonly Dish[]) =>
  dishes.map((dish) => ({ ...dish, duration: Math.ceil((dish.duration * DEMO_MINUTES) / programDuration(dishes)) }));

interface RunningDishProps {
  dish: Dish;
  minutesLeft: number;
  /** When it has to be taken out, in milliseconds; undefined while the oven doesn't tell. */
  end: number | undefined;
}

function RunningDish({ dish, minutesLeft, end }: RunningDishProps) {
  const openDish = useOpenDish();
  const image = useAppSelector((state) =>
    [...getSession(state), ...hobsSlice.selectors.getRecipeStored(state)].find(({ idRef }) => idRef === dish.idRef),
  )?.image;
  const isDue = end !== undefined && minutesLeft === 0;
  const hint = isDue
    ? translate('MULTILEVEL.TAKE_OUT_NOW')
    : end && translate('REF.RECIPES.READY_AT', { time: timeText(timeOfDay(end)) });
  return (
    <CardFrame {...frame} flexDirection="row" paddingRight={12}>
      <DishFace
        title={titleOf(dish)}
        image={image}
        place={dish.level - 1}
        onPress={() => openDish(dish, { noAddRecipeToMultilevelCookingSession: true })}
        testID={`dish-${dish.level}`}
      >
        <Box flexDirection="row" flexWrap="wrap" alignItems="baseline" gap={8}>
          <Typography variant="title_xs">
            {`${timeLeftText(minutesLeft)}\u00A0${translate('GLOBALS.GENERAL.LEFT')}`}
          </Typography>
          {!!hint && <Typography variant={isDue ? 'body_md_bold' : 'body_sm_regular'}>{hint}</Typography>}
        </Box>
      </DishFace>
    </CardFrame>
  );
}

/** The dishes in the oven with their remaining times, the next one to take out on top. */
export function RunningDishes({ dishes: sent }: { dishes: readonly Dish[] }) {
  const dishes = useAppSelector(demoSlice.selectors.getIsDemoMode) ? asInDemo(sent) : sent;
  const phase = useAppSelector(activeApplianceStatus);
  const ovenMinutes = useMinutesLeft(isHeating(phase)) ?? undefined;
  const ovenEnd = useProgramEnd(isHeating(phase));

  return (
    <Box gap={8}>
      {dishes.toReversed().map((dish) => (
        <RunningDish
          key={dish.level}
          dish={dish}
          minutesLeft={minutesLeftOf(dish, dishes, phase === 'SCHEDULED' ? undefined : ovenMinutes)}
          end={ovenEnd && ovenEnd - (programDuration(dishes) - dish.duration) * MINUTE_MS}
        />
      ))}
    </Box>
  );
}
