/*
 * Builds a horizontally scrolling group of radio buttons from the current figures, with 'value' as
 * the checked one. The choice is kept by the parent: a press just calls onChange. The cards also
 * get the change since last month, worked out from the bottles stored then.
 */
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { TypeEntry } from '../../../model/statistics/cellarFigures';
import { getLastMonthTotalBottlesByType, getTagValues, getWinesType } from '../../../model/statistics/typeStats';
import { getCellarFigures, getLastMonthStoredBottles } from '../../../state/statisticsSelectors';
import { getIsHistoryWhole } from '../../../state/wineSelectors';
import { VWCCardFilter } from './VWCCardFilter';

interface TypeFiltersProps {
  value: TypeEntry['type'];
  onChange: (type: TypeEntry['type']) => void;
}

/** A row of filters: all types of wine together, and each one separately. */
export function TypeFilters({ value, onChange }: TypeFiltersProps) {
  // Used twice: as a negative margin it lets the row scroll to the edges of the page, and as
  // padding it keeps the first card in line with the rest.
  const margin = useDesignSystem().semanticTkn.grid.kuv_sem_grid_columns_margin;
  const { types, bottles } = useAppSelector(getCellarFigures);
  const then = getLastMonthTotalBottlesByType(useAppSelector(getLastMonthStoredBottles));
  // The past counts are computed in any case, but compared only once the history is whole;
  // otherwise a partial history could show up as a change.
  const isPastKnown = useAppSelector(getIsHistoryWhole);
  return (
    <DSScrollView
      horizontal
      role="radiogroup"
      accessibilityLabel={translate('WC.VIRTUAL_WINE_STATS.TYPES')}
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, marginHorizontal: -margin }}
      contentContainerStyle={{ gap: 8, paddingHorizontal: margin }}
    >
      {getWinesType(types, bottles).map((entry) => (
        <VWCCardFilter
          key={entry.type}
          {...entry}
          tag={isPastKnown ? getTagValues(entry.bottles, then[entry.type]) : undefined}
          isSelected={entry.type === value}
          onPress={() => onChange(entry.type)}
        />
      ))}
    </DSScrollView>
  );
}
