/*
 * Draws a card for each dish in the oven, with its time left and either the call to take it out or
 * the time when it will be ready. useRunningDishes supplies times, due state and order. Each card
 * looks up its own picture and opens its recipe when pressed.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeOfDay, timeText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import '@/services/clients/recipes/recipeTexts';
import { hobsSlice } from '../state/hobsSlice';
import { timeLeftText, titleOf, type Dish } from './model/dishes';
import { DishFace, frame } from './ShelfCard';
import { getSession } from './state/multilevelFacts';
import { useOpenDish } from './useOpenDish';
import { useRunningDishes, type RunningDish } from './useRunningDishes';

function DishCard({ dish, minutesLeft, end, isDue }: RunningDish) {
  const openDish = useOpenDish();
  // Looks for the recipe by idRef, in the session first and then among the stored ones. The array
  // is new on each run, but the selector returns the found element, so the new array alone causes
  // no redraw. Without a match image is undefined.
  const image = useAppSelector((state) =>
    [...getSession(state), ...hobsSlice.selectors.getRecipeStored(state)].find(({ idRef }) => idRef === dish.idRef),
  )?.image;
  // A due dish gets the call even if it has an end. Without an end the hint is falsy and isn't
  // drawn.
  const hint = isDue
    ? translate('MULTILEVEL.TAKE_OUT_NOW')
    : end && translate('REF.RECIPES.READY_AT', { time: timeText(timeOfDay(end)) });
  // Levels count from 1 and places from 0, so level 1 is place 0. The no-break space keeps the
  // time and the word after it on one line, and the test finds the times by it.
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
export const RunningDishes = ({ dishes }: { dishes: readonly Dish[] }) => (
  <Box gap={8}>
    {useRunningDishes(dishes).map((running) => (
      <DishCard key={running.dish.level} {...running} />
    ))}
  </Box>
);
