import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SearchBar, type SearchBarProps } from '@/_shared/design-system/components/input/SearchBar';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { ButtonCircleIcon } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircleIcon';
import { translate } from '@/app/core/translate';

interface SearchRowProps extends Pick<SearchBarProps, 'value' | 'onChange' | 'onFocus' | 'onSubmit'> {
  isSearching: boolean;
  /** Of the filters in use. */
  counter: number;
  onLeave: () => void;
  onFilter: () => void;
}

const BLUES = [colors.easternBlu, colors.veniceBlu];

/** The field that adds food, with the filters beside it, or with the way out of the search. */
export const SearchRow = ({ isSearching, counter, onLeave, onFilter, ...field }: SearchRowProps) => (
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
        // A new field takes the focus however the search was opened, and gives it up with the search.
        key={String(isSearching)}
        autoFocus={isSearching}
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
