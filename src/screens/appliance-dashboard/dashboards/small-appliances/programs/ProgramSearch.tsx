import { StyleSheet, View } from 'react-native';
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
  return (
    <View style={styles.row}>
      <View style={styles.search}>
        <SearchBar {...field} placeholder={translate('GLOBALS.GENERAL.SEARCH_PROGRAMS')} testID="inputBar" />
      </View>
      <IconButton
        variant="secondary"
        iconMonochromeName="icon.cross.filter"
        accessibilityLabel={translate('GLOBALS.GENERAL.FILTER')}
        onPress={() => dispatch(setFunctionNotAvailable(true))}
        testID="filter"
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 }, search: { flex: 1 } });
