/*
 * Shows the dishes of the session as cards, one per shelf, followed by a free shelf while there is
 * room. A dish's index in the session is its place, and opening, changing and removing it all
 * refer to that index. The page keeps no state of its own: removals go to the store, and the
 * changed session redraws it.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { recipesSlice } from '../state/recipesSlice';
import { shelfLabel, SHELVES } from './model/dishes';
import { FreeShelf, ShelfCard } from './ShelfCard';
import { getSession } from './state/multilevelFacts';
import { useOpenDish } from './useOpenDish';

const { deleteStoredRecipeMultilevelCookingRecipesSession, resetMultilevelCookingSessionAction } = recipesSlice.actions;

/**
 * With 0 or 1 dishes the page shows the picture of the shelves and disables the button to
 * continue. From 2 on the picture is gone and the button works.
 */
const FEWEST_DISHES = 2;

/**
 * The empty params leave isNewSession unset, so the search screen doesn't reset the dishes chosen
 * so far.
 */
const openSearch = () => NavigationService.navigate(Screen.MultilevelCookingScreen, {});

/** The oven's shelves, each with the dish chosen for it. */
export function MultilevelCookingScreenManagement() {
  const dispatch = useAppDispatch();
  const session = useAppSelector(getSession);
  const openDish = useOpenDish();

  const buttonPrimary = {
    label: translate('GLOBALS.GENERAL.CONTINUE'),
    isDisabled: session.length < FEWEST_DISHES,
    disabledReason: translate('MULTILEVEL.TOO_FEW'),
    onPress: () => NavigationService.navigate('MultilevelCookingProgramsDetails'),
    testID: 'set-durations',
  };
  const buttonGhost = {
    label: translate('MULTILEVEL.REMOVE_ALL'),
    // Clears the session but stays on this page, which then shows the picture and a free shelf at
    // place 0.
    onPress: () => dispatch(resetMultilevelCookingSessionAction()),
  };

  // Cards are keyed by place and not by recipe, so the same recipe can lie on two shelves.
  // FreeShelf gets session.length as its place, which is the first index without a dish: with 2
  // dishes at 0 and 1 it's 2.
  return (
    <PageFrame
      title={translate('MULTILEVEL.YOUR_DISHES')}
      subtitle={translate('MULTILEVEL.SHELVES')}
      buttons={{ buttonPrimary, ...(session.length > 1 && { buttonGhost }) }}
    >
      {session.length < FEWEST_DISHES && <PagePicture name="multilevel-shelves" />}
      <Box gap={6}>
        {session.map((recipe, place) => (
          <ShelfCard
            key={shelfLabel(place)}
            recipe={recipe}
            place={place}
            onPress={() =>
              openDish(recipe, {
                isRecipeMultiLevelCookingAlreadySelected: true,
                indexToModifyMultilevelCooking: place,
              })
            }
            onRemove={() => dispatch(deleteStoredRecipeMultilevelCookingRecipesSession(place))}
          />
        ))}
        {session.length < SHELVES && <FreeShelf place={session.length} onAdd={openSearch} />}
      </Box>
    </PageFrame>
  );
}
