/*
 * Lets the person choose how the wine history is filtered and sorted, starting from the filters in
 * the route's params. `FilterPage` passes the current choice to `countOf` and to the function that
 * draws the rows, and `onApply` sends the finished choice to the history list as a route param.
 * The choices for region, grape, event and tag come from the store, so the effects request the
 * inventory and, if it is missing, the history.
 */
import { useEffect } from 'react';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { ChipRow } from '@/_shared/blocks/filter-page/ChipRow';
import { FilterPage } from '@/_shared/blocks/filter-page/FilterPage';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { narrowedHistory } from '@/services/model/records/narrowedHistory';
import { getVWCFilters } from '../list/model/filterChoices';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getActivities, getHistory, getTags } from '../state/wineSelectors';
import { historyQueryOf, noFilters } from './model/historyFilters';
import { historyChoices } from './model/historyChoices';

const { actions } = wineCellarSlice;

/** Filters and sorts the active cellar's history. */
export function WineHistoryFilters() {
  const dispatch = useAppDispatch();
  const { filters = noFilters } = useKuvRoute<'WineHistoryFilters'>().params;
  const macAddress = useMacAddress();
  // A history without entries counts as known; only undefined means that it still has to be
  // requested.
  const isKnown = useAppSelector(getHistory) !== undefined;
  const activities = useAppSelector(getActivities);
  const tagChoices = useAppSelector(getTags).map((tag) => ({ value: tag, label: tag }));
  const { wineTypes, vintage, rating } = getVWCFilters([]);
  const { orders, events, regions, grapes } = historyChoices(activities);
  // `void` makes the effect return undefined, because React takes a returned value for a cleanup
  // function.
  useEffect(() => void dispatch(actions.retrieveInventory()), [dispatch]);
  // Runs again when the history becomes known, and then does nothing. If the active appliance
  // changes to one whose history isn't known, that one is requested.
  useEffect(() => {
    if (!isKnown) dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true }));
  }, [dispatch, isKnown, macAddress]);

  // The count applies the same query to the activities in the store for each choice. It's left out
  // until the history is known, since a count of 0 would then be misleading.
  return (
    <FilterPage
      filters={filters}
      noFilters={noFilters}
      countOf={isKnown ? (chosen) => narrowedHistory(activities, historyQueryOf(chosen)).length : undefined}
      onApply={(chosen) => NavigationService.navigate('WineHistoryList', { filters: chosen })}
    >
      {(chosen, change) => {
        // `Name` ties the choices to the type of the filter they set, so a list of regions can't
        // be passed for the rating. A row with fewer than two choices is left out, as there would
        // be nothing to choose.
        const oneOf = <Name extends keyof typeof chosen>(
          name: Name,
          title: string,
          choices: readonly { value: (typeof chosen)[Name]; label: string }[],
        ) =>
          choices.length > 1 && (
            <PageSection title={translate(title)}>
              <ChipRow choices={choices} value={chosen[name]} onChange={(value) => change({ [name]: value })} />
            </PageSection>
          );
        // Types and tags hold lists and use a `ChipGroup`, while the filters that hold a single
        // value go through `oneOf`.
        return (
          <>
            {oneOf('isOldestFirst', 'WC.FILTERS.ORDER', orders)}
            {oneOf('typeActivity', 'WC.FILTERS.EVENT', events)}
            <ChipGroup
              title={translate('WC.FILTERS.TYPE')}
              choices={wineTypes}
              values={chosen.types}
              onChange={(types) => change({ types })}
            />
            <ChipGroup
              title={translate('WC.FILTERS.INVENTORY')}
              choices={tagChoices}
              values={chosen.tags}
              onChange={(tags) => change({ tags })}
            />
            {oneOf('region', 'WC.FILTERS.REGION', regions)}
            {oneOf('grape', 'WC.FILTERS.GRAPE', grapes)}
            {oneOf('vintage', 'WC.FILTERS.VINTAGE', vintage)}
            {oneOf('rating', 'WC.FILTERS.YOUR_RATING', rating)}
          </>
        );
      }}
    </FilterPage>
  );
}
