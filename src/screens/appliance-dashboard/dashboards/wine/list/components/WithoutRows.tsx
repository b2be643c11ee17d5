/*
 * Chooses what to show when a page has no rows, by checks that build on each other: the
 * statistics, then loading or failure, then an empty cellar, then the rack, and last the two
 * reasons for an empty selection. Their order matters, since each one relies on the earlier ones
 * having been ruled out.
 */
import { LoadingPage } from '@/_shared/design-system/components/page/LoadingPage';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useWineListStatus } from '../../components/useStoredWines';
import { VWCScreens } from '../../model/wineEnums';
import { getBottleStored } from '../../state/wineSelectors';
import { statisticsTab } from '../model/statisticsTab';
import { countFilters, noFilters } from '../model/wineFilters';
import { getWineFilters, wineFiltersSlice } from '../state/wineFiltersSlice';
import { VirtualRack } from './VirtualRack';
import { WineListEmptyState } from './WineListEmptyState';
import { WineRowsSkeleton } from './WineRowsSkeleton';

const addWine = () => NavigationService.navigate(Screen.AddBottle, {});

interface WithoutRowsProps {
  page: VWCScreens;
  /**
   * Covers the search alone; whether filters are active is read from the store below.
   */
  isSearching: boolean;
  onShowAll: () => void;
}

/** The content of a page that isn't a list of wines, or has no wines to show. It needs the whole list to tell which. */
export function WithoutRows({ page, isSearching, onShowAll }: WithoutRowsProps) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const { status, onRetry } = useWineListStatus();
  const stored = useAppSelector(getBottleStored);
  // The hook stands before `||` so that it runs on every render. The other way round, a search
  // would skip it and break React's order of hooks.
  const isNarrowed = useAppSelector((state) => countFilters(getWineFilters(state)) > 0) || isSearching;

  // Comes before the status of the list, so the statistics appear even while that is loading or
  // has failed. They bring their own placeholder and retry.
  if (page === VWCScreens.STATISTICS)
    return (
      <LazyEntryView
        point={statisticsTab}
        for={undefined}
        props={{}}
        placeholder={<LoadingPage />}
        fallback={null}
        renderFailure={(retry) => <PageStatus status="failed" onRetry={retry} />}
      />
    );
  // Has to precede the check for an empty cellar, as no stored wines means little while the list
  // is loading or has failed.
  if (status) return <PageStatus status={status} onRetry={onRetry} skeleton={<WineRowsSkeleton />} />;
  // Also applies to the rack, so an empty cellar suggests adding a wine instead of drawing bare
  // shelves.
  if (stored.length === 0) return <WineListEmptyState text="WC.WINE_LIST.EMPTY_STATE_LIST" onPress={addWine} />;
  if (page === VWCScreens.VIRTUAL_RACK) return <VirtualRack wines={stored} />;
  // There are wines and nothing narrows them, so what is empty here is the list of favourites.
  if (!isNarrowed) return <WineListEmptyState text="WC.WINE_LIST.EMPTY_STATE_FAVORITE_LIST" onPress={addWine} />;
  return (
    <WineListEmptyState
      text="WC.WINE_LIST.NOTHING_FOUND"
      button="WC.WINE_LIST.SHOW_ALL"
      onPress={() => {
        // Replaces all of this cellar's filters, which also resets its order to the default. The
        // search isn't held here, so `onShowAll` leaves the rest to the parent.
        dispatch(wineFiltersSlice.actions.setWineFilters({ macAddress, filters: noFilters }));
        onShowAll();
      }}
    />
  );
}
