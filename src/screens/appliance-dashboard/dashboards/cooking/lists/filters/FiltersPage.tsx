/*
 * Picks the filter page for the active appliance's type. For cooking appliances, `useRecipeSearch`
 * supplies the catalogue and the current filters, FilterPage hands the working choice and a
 * function to change it to the controls, and `onApply` puts the result into effect. It passes the
 * choice to the search, stores or deletes the permanent filters, and then moves on to the page
 * with the results. Other types get the page registered for them or an empty state.
 */
import { FilterPage } from '@/_shared/blocks/filter-page/FilterPage';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { mixpanelFilterAndSortingInteraction } from '@/appliances/analytics/events';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { recipesSlice } from '../../state/recipesSlice';
import { cookingAppliances } from '../model/applianceGroups';
import { ownFilterPages } from '../model/ownFilterPages';
import { filtersCounter, reopened, type RecipeFilterState } from '../model/RecipeFilterState';
import { wineQueryReport, type WineQuery } from '../model/wineQueryReport';
import { withCount } from '../model/withCount';
import { CookingFilters } from './CookingFilters';
import { useFilterCatalogue } from './useFilterCatalogue';
import { useRecipeSearch } from './useRecipeSearch';

const { storePermanentFilters, deletePermanentFilter } = recipesSlice.actions;
const TITLE = 'FILTERS_IH_OV.FILTERS.TITLE';

function RecipeFiltersPage() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const { params } = useKuvRoute<'FiltersPage'>();
  const { fromMultiLevelCookingScreen: isMultilevel = false, isSnapAndCook = false, remembers = false } = params;
  const { catalogue, durations, filters, isRemembered, apply } = useRecipeSearch(isSnapAndCook);
  const loading = useFilterCatalogue();
  // The toggle for remembering starts on if filters are already remembered, or if the caller asks
  // for it, as the suggestion on a microwave's dashboard does.
  const isKept = isRemembered || remembers;

  // `isKept` travels with the filters as part of the working choice, so switching the toggle
  // changes nothing in the store until the filters are applied.
  function onApply(chosen: RecipeFilterState & { isKept: boolean }) {
    const permanentFilters = apply(chosen, isMultilevel);
    // Applying with the toggle off deletes the filters stored for this appliance, so that's also
    // how remembered ones are given up. The new choice still goes through `apply` either way.
    dispatch(
      chosen.isKept ? storePermanentFilters({ macAddress, permanentFilters }) : deletePermanentFilter(macAddress),
    );
    // Remove this page from the history first, so that the back button of the list doesn't return to it.
    NavigationService.goBack();
    // Both targets learn that the person comes from this page. Only the list of all recipes is
    // also told about `isSnapAndCook`.
    if (isMultilevel) NavigationService.navigate(Screen.MultilevelCookingScreen, { fromFiltersPage: true });
    else NavigationService.navigate(Screen.AllRecipes, { fromFiltersPage: true, isSnapAndCook });
  }

  // `noFilters` gets the same `isKept` as the starting filters, so the toggle alone doesn't make
  // the two differ. The controls wait for the catalogue, and nothing is drawn in their place until
  // it's there.
  return (
    <FilterPage
      {...loading}
      title={translate(TITLE)}
      filters={{ ...filters, isKept }}
      noFilters={{ ...reopened(undefined, durations), isKept }}
      onApply={onApply}
    >
      {(chosen, change) =>
        catalogue && (
          <>
            <CookingFilters
              catalogue={catalogue}
              filters={chosen}
              setFilters={change}
              isSnapAndCook={isSnapAndCook}
              isFromMultilevelCookingScreen={isMultilevel}
            />
            <List.Item>
              <Item.Semantic
                interactionType="toggle"
                title={withCount(translate('FILTERS_IH_OV.FILTERS.REMEMBER'), filtersCounter(chosen, durations))}
                description={translate('FILTERS_IH_OV.FILTERS.REMEMBER_DESCRIPTION')}
                isSelected={chosen.isKept}
                onPress={() => change({ isKept: !chosen.isKept })}
                testID="remember-filters"
              />
            </List.Item>
          </>
        )
      }
    </FilterPage>
  );
}

/**
 * Handed to a registered page as a prop, so that page can report its queries without building the
 * event itself.
 */
const reportQuery = (query: WineQuery) => mixpanelFilterAndSortingInteraction(wineQueryReport(query));

/** The filter page for the active appliance: for recipes, or the page that its family has registered. */
export function FiltersPage() {
  const type = useAppSelector(getActiveApplianceType);
  // The recipe page is a component of its own because its hooks load recipe data and can't be
  // called conditionally here. For other types it's never mounted, so none of them run.
  if (cookingAppliances.includes(type)) return <RecipeFiltersPage />;
  const emptyState = { illustrationName: 'GROCERIES', description: translate('FILTERS_IH_OV.FILTERS.NONE') } as const;
  const nothing = <PageFrame title={translate(TITLE)} status="empty" emptyState={emptyState} />;
  return <LazyEntryView point={ownFilterPages} for={type} props={{ reportQuery }} fallback={nothing} />;
}
