/*
 * Lays out the search field for two modes. At rest it has the filter button beside it; during a
 * search it has a back arrow instead. The field's value and handlers pass straight through to
 * `SearchBar`, which keeps its focus after submitting, so several foods can be typed in a row.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SearchBar, type SearchBarProps } from '@/_shared/design-system/components/input/SearchBar';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { ButtonCircleIcon } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircleIcon';
import { translate } from '@/app/core/translate';

interface SearchRowProps extends Pick<SearchBarProps, 'value' | 'onChange' | 'onSubmit' | 'autoFocus'> {
  isSearching: boolean;
  /** The number of active filters. */
  counter: number;
  /**
   * Given to the field only outside the search.
   */
  onOpen: () => void;
  /**
   * Called by the back arrow as well as by the field's escape.
   */
  onLeave: () => void;
  onFilter: () => void;
}

/**
 * Marks active filters: a counter of 2 gives the button this gradient and a white icon, while 0
 * gives the plain icon in its circle.
 */
const BLUES = [colors.easternBlu, colors.veniceBlu];

/** The search field for adding food, with a button for the filters, or one that leaves the search. */
export const SearchRow = ({ isSearching, counter, onOpen, onLeave, onFilter, ...field }: SearchRowProps) => (
  <Box flexDirection="row" alignItems="center" gap={8}>
    {isSearching && (
      <IconButton
        iconMonochromeName="icon.common.arrow-back"
        accessibilityLabel={translate('REF.SHOPPING_LIST.BACK_TO_LIST')}
        onPress={onLeave}
      />
    )}
    <Box flex={1}>
      <SearchBar
        {...field}
        blurOnSubmit={false}
        onOpen={isSearching ? undefined : onOpen}
        onEscape={onLeave}
        placeholder={translate('REF.SHOPPING_LIST.SEARCH_ITEM')}
      />
    </Box>
    {!isSearching && (
      <ButtonCircleIcon
        iconName="funnel"
        counter={counter}
        gradientColors={counter > 0 ? BLUES : undefined}
        color={counter > 0 ? colors.solidWhite : undefined}
        circleBackground={counter === 0}
        accessibilityLabel={translate('REF.INVENTORY.FILTER.TITLE')}
        onPress={onFilter}
      />
    )}
  </Box>
);
