/*
 * Shows recipe cards for the type of the active appliance. Mounting it requests the recipes of
 * that type, and the answer comes back through the store as a list or a failure flag. From these
 * two the render chooses between a note with a retry, nothing, a loading carousel and the cards.
 * Presses navigate only where `hasRoute` confirms the page.
 */
import { useEffect } from 'react';
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { Carousel } from '@/_shared/design-system/components/contents/Carousel';
import { DashboardOnlyContent } from '@/_shared/design-system/components/contents/DashboardOnlyContent';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { hasRoute } from '@/app/frame/navigation/hasRoute';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { hobsSlice } from '../../dashboards/cooking/state/hobsSlice';
import { NotLoadedNote } from '../components/NotLoadedNote';
import { useComingSoon } from '../components/useComingSoon';
import { contentsRecipesSlice } from './state/contentsRecipesSlice';

const { actions, selectors } = contentsRecipesSlice;

/** Recipes for the open appliance. `allRecipes` is the page that has the rest of them. */
export function RecipesCarousel({
  allRecipes,
}: {
  allRecipes: typeof Screen.Recipes | typeof Screen.KsdaRecipesScreen;
}) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  // The fallback keeps this a string, so the request and both selectors below share one key even
  // without a known type.
  const type = useAppSelector(getActiveApplianceType) ?? '';
  const recipes = useAppSelector((state) => selectors.getRecipesOf(state, type));
  const hasFailed = useAppSelector((state) => selectors.getHasFailed(state, type));
  const favouriteRecipes = useAppSelector(hobsSlice.selectors.getFavouriteRecipes);
  const comingSoon = useComingSoon();
  // `void` discards what `dispatch` returns, as React would take a returned value for a cleanup
  // function. Another type triggers its own request.
  useEffect(() => void dispatch(actions.retrieveRecipes(type)), [dispatch, type]);

  // A failure matters only without a list: recipes loaded earlier stay on screen if a later
  // request fails. Retrying clears the flag in the slice, which brings back the carousel in its
  // loading state.
  if (!recipes && hasFailed)
    return <NotLoadedNote title="CONTENTS.NO_RECIPES" onRetry={() => dispatch(actions.retrieveRecipes(type))} />;
  // An empty answer hides the section. While `recipes` is undefined this test is false, so the
  // loading carousel is rendered.
  if (recipes?.length === 0) return null;

  const open = (id: string) =>
    hasRoute(Screen.RecipeDetail) ? NavigationService.navigate(Screen.RecipeDetail, { id, macAddress }) : comingSoon();
  // Passed to the carousel only if `allRecipes` has a route, so its press needs no check of its
  // own.
  const seeAll = {
    label: translate('WASHING_CMD&CTRL.DASHBOARD_TAB.SEE_ALL'),
    onPress: () => NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: allRecipes }),
  };
  return (
    <DashboardOnlyContent.Carousel>
      <Carousel.Card
        title={translate('IH.DASHBOARD_MENU.RECIPES')}
        button={hasRoute(allRecipes) ? seeAll : undefined}
        data={recipes ?? []}
        isLoading={!recipes}
        showPageControls
        renderItem={({ idRef, image, course, title, description }, index, width) => (
          <Cards.Editorial
            id={`recipes-carousel-card-${index + 1}`}
            image={contentPicture('recipe', image)}
            tag={course && translate(course)}
            title={translate(title)}
            description={description && translate(description)}
            showFav={favouriteRecipes.some((favourite) => favourite.idRef === idRef)}
            width={width}
            onPress={() => open(idRef)}
          />
        )}
      />
    </DashboardOnlyContent.Carousel>
  );
}
