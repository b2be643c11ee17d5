/*
 * Lets a person try out filters for one inventory and see how many items would match before
 * applying them. The page hands a tried set to the counter and to the groups, and both see it
 * through current, so they work with the same places. Nothing reaches the store until onApply,
 * which saves the set and goes back.
 */
import { View } from 'react-native';
import { FilterPage } from '@/_shared/blocks/filter-page/FilterPage';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { matching } from '../../model/arrangeItems';
import { offer, SmartInventoryWidgetFilters, withoutChoices, type InventoryFilters } from '../../model/filters';
import { useInventory } from '../useInventory';
import { FilterGroup } from './FilterGroup';

export function SmartInventoryFiltersScreen() {
  const { macAddress } = useKuvRoute<'SmartInventoryFilters'>().params;
  const { items, filters, setFilters, status, reload } = useInventory(macAddress);
  /** Updates the edited filters' places, as they may be added, renamed and deleted while this page is open. */
  const current = (tried: InventoryFilters) => ({ ...tried, positions: offer(filters.positions, tried.positions) });

  // The status is passed on only while there are no items, so loading again in the background
  // leaves a filled page alone. The count comes from the same matching function for each tried
  // set, without storing it.
  return (
    <FilterPage
      title={translate('REF.INVENTORY.FILTER.TITLE')}
      status={items.length === 0 ? status : undefined}
      onRetry={reload}
      filters={filters}
      noFilters={withoutChoices(filters)}
      countOf={(tried) => matching(items, current(tried)).length}
      onApply={(tried) => {
        setFilters(tried);
        NavigationService.goBack();
      }}
    >
      {(tried, change) => (
        <View>
          {Object.values(SmartInventoryWidgetFilters).map((id) => (
            <FilterGroup
              key={id}
              macAddress={macAddress}
              currentFilterId={id}
              allFilters={current(tried)}
              setAllFilters={change}
            />
          ))}
        </View>
      )}
    </FilterPage>
  );
}
