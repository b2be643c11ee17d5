/*
 * Passes the caller's value and callback straight to SearchBar and keeps no text of its own. The
 * button beside it reads nothing from the field: it only sets a flag in the modals state.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SearchBar, type SearchBarProps } from '@/_shared/design-system/components/input/SearchBar';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { setFunctionNotAvailable } from '@/notifications/state/modalsSlice';

/**
 * A search field. Pressing its filter button shows a message, as small appliances have too few programs for filters.
 */
export function ProgramSearch(field: Pick<SearchBarProps, 'value' | 'onChange' | 'findsNothing'>) {
  const dispatch = useAppDispatch();
  // The placeholder and the test id come after the spread, and the props are limited to three
  // names, so a caller can't change either of them.
  return (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Box flex={1}>
        <SearchBar {...field} placeholder={translate('GLOBALS.GENERAL.SEARCH_PROGRAMS')} testID="inputBar" />
      </Box>
      <IconButton
        variant="secondary"
        iconMonochromeName="icon.cross.filter"
        accessibilityLabel={translate('GLOBALS.GENERAL.FILTER')}
        onPress={() => dispatch(setFunctionNotAvailable(true))}
        testID="filter"
      />
    </Box>
  );
}
