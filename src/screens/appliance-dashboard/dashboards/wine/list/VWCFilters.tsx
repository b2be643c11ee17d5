/*
 * Lets a person choose filters and an order for the wine list, and stores them per cellar.
 * FilterPage is given the stored filters and hands the chosen ones to the sections and to apply.
 * The same queryOf conversion serves both the count of results and the reported query, so the two
 * describe the same selection. Counting needs the whole list and is done locally.
 */
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { ChipRow } from '@/_shared/blocks/filter-page/ChipRow';
import { FilterPage } from '@/_shared/blocks/filter-page/FilterPage';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { narrowedWines } from '@/services/model/records/narrowedWines';
import type { OwnFilterPageProps } from '../../cooking/lists/model/ownFilterPages';
import { useWineCountries } from '../components/useWineCountries';
import { getBottleStored, getLoadedWines } from '../state/wineSelectors';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getVWCFilters } from './model/filterChoices';
import { noFilters, queryOf, type WineFilters } from './model/wineFilters';
import { getWineFilters, wineFiltersSlice } from './state/wineFiltersSlice';

/** Filters and sorts the active cellar's wine list. */
export function VWCFilters({ reportQuery }: OwnFilterPageProps) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const wines = useAppSelector(getBottleStored);
  // CellarPages sets this flag while it's focused, so it tells whether the filters are for the
  // wishlist or for all wines.
  const onlyFavourites = useAppSelector(wineCellarSlice.selectors.getFavoriteFilter);
  // Until the whole list is loaded, the stored wines may be just a part of it. Choices and counts
  // derived from them could then be wrong, so neither is based on them.
  const isWhole = useAppSelector(getLoadedWines) !== undefined;
  const options = getVWCFilters(isWhole ? wines : undefined, useWineCountries());

  function apply(filters: WineFilters) {
    // Stored before going back, so that the list underneath already reads the new filters when
    // it's visible again.
    dispatch(wineFiltersSlice.actions.setWineFilters({ macAddress, filters }));
    const { filter, sort } = queryOf(filters, onlyFavourites);
    reportQuery({ filter: { ...filter }, sort });
    NavigationService.goBack();
  }

  return (
    <FilterPage
      filters={useAppSelector(getWineFilters)}
      noFilters={noFilters}
      countOf={isWhole ? (filters) => narrowedWines(wines, queryOf(filters, onlyFavourites)).length : undefined}
      onApply={apply}
    >
      {(chosen, change) => {
        // One name selects the title, the choices, the value and the changed field. For "price"
        // these are WC.FILTERS.PRICE, options.price, chosen.price and { price: value }, so the
        // name must exist in both the options and the filters.
        const oneOf = (name: 'vintage' | 'price' | 'rating') => (
          <PageSection title={translate(`WC.FILTERS.${name.toUpperCase()}`)}>
            <ChipRow choices={options[name]} value={chosen[name]} onChange={(value) => change({ [name]: value })} />
          </PageSection>
        );
        return (
          <>
            <PageSection title={translate('WC.FILTERS.ORDER')}>
              <ChipRow choices={options.order} value={chosen.order} onChange={(order) => change({ order })} />
            </PageSection>
            <ChipGroup
              title={translate('WC.FILTERS.TYPE')}
              choices={options.wineTypes}
              values={chosen.wineTypes}
              onChange={(types) => change({ wineTypes: types })}
            />
            {oneOf('vintage')}
            {oneOf('price')}
            <ChipGroup
              title={translate('WC.FILTERS.COUNTRIES')}
              choices={options.countries}
              values={chosen.countries}
              onChange={(countries) => change({ countries })}
            />
            {oneOf('rating')}
          </>
        );
      }}
    </FilterPage>
  );
}
