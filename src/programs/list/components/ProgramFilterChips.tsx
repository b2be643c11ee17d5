/*
 * Turns the state of the quick filters into one row of chips. The first chip leads to the filter
 * page; what follows is either the kinds chosen there, each removable, or the fixed choices. All
 * changes go through the handlers in quick, so the chips hold no state. Labels serve as React keys
 * and must differ within the row.
 */
import { StyleSheet } from 'react-native';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Chips, type ChipsProps } from '@/_shared/design-system/components/input/Chips';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { QuickFilters } from '../hooks/useQuickFilters';
import { getClustersName } from '../model/clusters';

/**
 * Each entry holds the filter's id, the key of its label and its icon. The id is both compared
 * with quickFilter and handed to submitFiltersHandler, so it must match the values used there.
 */
const quickChips = [
  ['favorite', 'WASHING_CMD&CTRL.DRAWER_PROGRAM_FILTERS.FAVORITE', 'icon.common.favorite-fill'],
  ['eco', 'GUIDED_WASHING.CLUSTER.ECO', 'icon.cross.eco'],
  ['quick', 'GUIDED_WASHING.CLUSTER.QUICK', 'icon.cross.rapid'],
  ['ai', 'GUIDED_WASHING.CLUSTER.AI', 'icon.cross.ai'],
] as const;

function chipsOf(quick: QuickFilters): ChipsProps[] {
  const { filters, filtersCount, selectedFilters } = quick;
  // The number of filters is added only when there are some: two give the translated word followed
  // by (2).
  const filterChip: ChipsProps = {
    label: `${translate('GLOBALS.GENERAL.FILTER')}${filtersCount > 0 ? ` (${filtersCount})` : ''}`,
    iconMonochromeName: 'icon.cross.filter',
    onPress: () => NavigationService.navigate(Screen.ProgramsFilterPage),
  };
  const chosen = selectedFilters.map((cluster): ChipsProps => ({
    label: getClustersName(cluster),
    iconMonochromeName: 'icon.common.close',
    isSelected: true,
    onPress: () => quick.deleteFilterHandler(cluster),
  }));
  // Chosen kinds replace the fixed chips, including the one for all programs. Deleting the last
  // kind brings them back.
  if (chosen.length > 0) return [filterChip, ...chosen];
  // The chip for all programs is selected only if there is neither a quick filter nor any other
  // filter, so it never claims a full list while something is still narrowing it.
  return [
    filterChip,
    {
      label: translate('GLOBALS.GENERAL.ALL'),
      isSelected: !filters.quickFilter && filtersCount === 0,
      onPress: quick.resetFilters,
    },
    ...quickChips.map(([id, label, iconMonochromeName]) => ({
      label: translate(label),
      iconMonochromeName,
      isSelected: filters.quickFilter === id,
      onPress: () => quick.submitFiltersHandler(id),
    })),
  ];
}

/** The quick filters, or the kinds of programs that were chosen on the page of filters. */
export const ProgramFilterChips = (quick: QuickFilters) => (
  <DSScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {chipsOf(quick).map((chip) => (
      <Chips key={chip.label} {...chip} />
    ))}
  </DSScrollView>
);

const styles = StyleSheet.create({ row: { gap: 8, paddingVertical: 4, paddingEnd: 16 } });
