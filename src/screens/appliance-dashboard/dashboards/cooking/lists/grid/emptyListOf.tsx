/*
 * Chooses the text and the button for a list without recipes, depending on where the user can
 * change the search. Snap and cook is checked first, so there `kind` plays no part.
 */
import type { EmptyStateProps } from '@/_shared/design-system/components/page/EmptyState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { EnumAllRecipes } from '../model/EnumAllRecipes';

const illustrationName = 'GROCERIES';

/** The empty state of each list: its text, and a button to change the search. */
export function emptyListOf(kind: EnumAllRecipes, isSnapAndCook: boolean, isFiltered: boolean): EmptyStateProps {
  const openFilters = () => NavigationService.navigate(Screen.FiltersPage, { isSnapAndCook });
  if (isSnapAndCook) {
    // Picks the description and the button's label together. With active filters the button opens
    // them, otherwise it goes back a screen.
    const cause = isFiltered ? 'FILTERS' : 'INGREDIENTS';
    return {
      illustrationName,
      title: translate('SNAP_AND_COOK.RECIPE.NO_RESULT_TITLE'),
      description: translate(`SNAP_AND_COOK.RECIPE.EMPTY_${cause}`),
      button: {
        label: translate(`SNAP_AND_COOK.RECIPE.EDIT_${cause}`),
        onPress: isFiltered ? openFilters : NavigationService.goBack,
      },
    };
  }
  // The video list isn't filtered, so it gets no button.
  if (kind === EnumAllRecipes.WITH_VIDEO)
    return { illustrationName, description: translate('OV.EMPTY_STATE.NO_SEARCH_RECIPE_RESULT') };
  // Serves both the full list and the favourites, whether or not a filter is active.
  return {
    illustrationName,
    description: translate('IH.EMPTY_STATE.NO_SEARCH_RESULT'),
    button: { label: translate('IH.EMPTY_STATE.SEARCH_AGAIN'), onPress: openFilters },
  };
}
