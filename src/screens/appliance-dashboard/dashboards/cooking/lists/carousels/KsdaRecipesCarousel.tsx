/*
 * Loads recipes by the appliance's type, brand and series and shows the first few in a carousel
 * with a link to the full list. The stored list and the request's status decide what is drawn: a
 * placeholder while the first list loads, a note with a retry if there's no list, nothing if the
 * list is empty, and cards otherwise. The favourites come from another slice and only set a mark
 * on the cards.
 */
import { useEffect, useEffectEvent } from 'react';
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { Carousel } from '@/_shared/design-system/components/contents/Carousel';
import { DashboardOnlyContent } from '@/_shared/design-system/components/contents/DashboardOnlyContent';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { NotLoadedNote } from '@/screens/appliance-dashboard/contents-only/components/NotLoadedNote';
import { openAllRecipes } from '../openAllRecipes';
import { useRequestStatus } from '../useRequestStatus';
import { hobsSlice } from '../../state/hobsSlice';
import { getKeptFilter } from '../../state/keptDiet';
import { recipesSlice } from '../../state/recipesSlice';

const { actions, selectors } = recipesSlice;
const MOST_SHOWN = 6;

/** Recipes for the open small appliance. */
export function KsdaRecipesCarousel() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  // Without a record all three are undefined, and `load` then sends nothing.
  const { applianceTypeName: applianceType, brand, series } = useApplianceRecord() ?? {};
  const recipes = useAppSelector(selectors.getRecipesKSDA)?.recipes;
  const status = useRequestStatus('ksdaRecipes');
  const keptFilter = useAppSelector(getKeptFilter);
  const favouriteRecipes = useAppSelector(hobsSlice.selectors.getFavouriteRecipes);

  function load() {
    if (applianceType) dispatch(actions.retrieveRecipes({ applianceType, brand, series }));
  }
  // An effect event sees the type, brand and series of the latest render, so they needn't be
  // dependencies of the effect below.
  const begin = useEffectEvent(load);
  // `load` doesn't read `keptFilter`. It's listed so that a change of the filter starts another
  // load, as a change of the appliance does.
  useEffect(() => begin(), [macAddress, keptFilter]);

  // A list that's already stored stays on screen during a reload and after a failed one. The retry
  // gets `load` itself, because an effect event may be called only from effects.
  if (!recipes && status !== 'loading') return <NotLoadedNote title="CONTENTS.NO_RECIPES" onRetry={load} />;
  // Unlike a missing list, an empty one is an answer, so there's nothing to retry.
  if (recipes?.length === 0) return null;

  const open = (id: string) => NavigationService.navigate(Screen.RecipeDetail, { id, macAddress });
  const openTab = () =>
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.KsdaRecipesScreen });
  const seeAll = {
    label: translate('WASHING_CMD&CTRL.DASHBOARD_TAB.SEE_ALL'),
    // The tab of a blender without a connection is still to come.
    onPress: applianceType === 'BL' ? openAllRecipes : openTab,
  };
  // Of nine recipes the first six are shown, with card ids that count from 1 to 6.
  return (
    <DashboardOnlyContent.Carousel>
      <Carousel.Card
        title={translate('IH.DASHBOARD_MENU.RECIPES')}
        button={seeAll}
        data={recipes?.slice(0, MOST_SHOWN) ?? []}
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
