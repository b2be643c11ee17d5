/*
 * Puts the search field and the button for the filters side by side. The searched text belongs to
 * the parent, which passes it in and receives each change, whereas the filters come from the store
 * and are edited on a page of their own. A badge on the button reminds the person that filters are
 * active.
 */
import { BadgeDigit } from '@/_shared/design-system/components/badges/BadgeDigit';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { countFilters } from '../model/wineFilters';
import { getWineFilters } from '../state/wineFiltersSlice';

interface WineSearchRowProps {
  text: string;
  /**
   * Only passed on to the search field; the parent does the searching and knows the result.
   */
  findsNothing: boolean;
  onChange: (text: string) => void;
  onFocus: () => void;
}

/** The search field for wines, with a button for the filters. */
export function WineSearchRow({ text, findsNothing, onChange, onFocus }: WineSearchRowProps) {
  // Counts the kinds of filters in use, not the chosen values: two wine types and a minimum rating
  // make 2. At 0 the badge is hidden, and it ignores touches so that it doesn't cover part of the
  // button beneath it.
  const count = countFilters(useAppSelector(getWineFilters));
  return (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Box flex={1}>
        <SearchBar
          value={text}
          onChange={onChange}
          onFocus={onFocus}
          placeholder={translate('WC.WINE_LIST.SEARCH')}
          findsNothing={findsNothing}
          testID="search-wines"
        />
      </Box>
      <Box>
        <IconButton
          variant="secondary"
          iconMonochromeName="icon.cross.filter"
          accessibilityLabel={translate('GLOBALS.GENERAL.FILTER')}
          onPress={() => NavigationService.navigate(Screen.FiltersPage, {})}
          testID="filter-wines"
        />
        <Box isVisible={count > 0} position="absolute" top={-4} right={-4} pointerEvents="none">
          <BadgeDigit label={String(count)} backgroundColor={colors.veniceBlu} color={colors.solidWhite} />
        </Box>
      </Box>
    </Box>
  );
}
