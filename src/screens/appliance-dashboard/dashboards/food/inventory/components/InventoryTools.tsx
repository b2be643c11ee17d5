/*
 * Offers the search field, the way to the filter screen and quick chips for places. It keeps no
 * state: text and filters come from the parent, and a chip hands back a whole new filters object.
 * The chips choose one place or all of them, so the filter button is highlighted when something
 * beyond that is in force.
 */
import { ChipRow } from '@/_shared/blocks/filter-page/ChipRow';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { ListedItem } from '../../model/arrangeItems';
import { chosenIn, keyOfOption, orderOf, type InventoryFilters } from '../../model/filters';
import { shownName } from '../../model/shownName';

interface InventoryToolsProps {
  macAddress: string;
  items: readonly ListedItem[];
  search: string;
  findsNothing: boolean;
  onSearch: (text: string) => void;
  filters: InventoryFilters;
  onFilter: (filters: InventoryFilters) => void;
}

/**
 * The value of the chip for all places. It must differ from each place's key: choosing it then
 * matches no place and deselects them all, which counts as no filter.
 */
const EVERYWHERE = '';

/** The search field, the button for the filters, and a chip for each place that has items. */
export function InventoryTools(props: InventoryToolsProps) {
  const { macAddress, items, search, findsNothing, onSearch, filters, onFilter } = props;
  const chosen = [...chosenIn(filters.positions)];
  const used = new Set(items.map(({ place }) => place.id));
  // A selected place stays even when its last item is gone; otherwise its filter would go on
  // working without a chip to show it.
  const places = filters.positions
    .filter((place) => place.selected || used.has(keyOfOption(place)))
    .map((place) => ({ value: keyOfOption(place), label: shownName(place.name) }));
  // Exactly the wanted place ends up selected. With the first of two selected, a tap on the second
  // turns true, false into false, true. Orders, categories and tags are kept.
  const showOnly = (wanted: string | undefined) =>
    onFilter({
      ...filters,
      positions: filters.positions.map((place) => ({ ...place, selected: keyOfOption(place) === wanted })),
    });
  /** Whether there are filters that the chips don't show. */
  const isFiltered =
    chosen.length > 1 ||
    orderOf(filters).field !== 'recentlyAdded' ||
    [...filters.categories, ...filters.tags].some(({ selected }) => selected);

  // The chips are left out when there is at most one place and none is chosen, as there is nothing
  // to choose between.
  return (
    <Box gap={8}>
      <Box flexDirection="row" alignItems="center" gap={8}>
        <Box flex={1}>
          <SearchBar
            value={search}
            onChange={onSearch}
            placeholder={translate('REF.INVENTORY.SEARCH')}
            findsNothing={findsNothing}
          />
        </Box>
        <IconButton
          iconMonochromeName="icon.cross.filter"
          variant={isFiltered ? 'primary' : 'secondary'}
          accessibilityLabel={translate('REF.INVENTORY.FILTER.TITLE')}
          onPress={() => NavigationService.navigate('SmartInventoryFilters', { macAddress })}
        />
      </Box>
      {(places.length > 1 || chosen.length > 0) && (
        <ChipRow
          choices={[{ value: EVERYWHERE, label: translate('GLOBALS.GENERAL.ALL') }, ...places]}
          values={chosen.length > 0 ? chosen : [EVERYWHERE]}
          onChange={showOnly}
        />
      )}
    </Box>
  );
}
