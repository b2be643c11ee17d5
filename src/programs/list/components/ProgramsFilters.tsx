/*
 * Lays out the controls that stay in place while the list scrolls. The choice between washing
 * types is worked out from all programs of the current appliance unit in the store, while the
 * selected type and the chips come from quick. The component only reports what was pressed, and
 * its parent changes the type or opens the search.
 */
import { useMemo } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { getApplianceUnitName } from '@/appliances/state/activeAppliance';
import { programsSlice } from '../../state/programsSlice';
import type { QuickFilters } from '../hooks/useQuickFilters';
import { filterProgramsByUnit, washingTypesIn } from '../model/buildProgramList';
import { washingTypeTitle } from '../model/washingTypeTitle';
import { ProgramFilterChips } from './ProgramFilterChips';

interface ProgramsFiltersProps {
  quick: QuickFilters;
  onWashingType: (washingType: WashingTypes) => void;
  onSearch: () => void;
}

/** The fixed part above the list: washing or drying, search and chips. */
export function ProgramsFilters({ quick, onWashingType, onSearch }: ProgramsFiltersProps) {
  // The unfiltered list is used on purpose. With the filtered one, a type could vanish from the
  // control as soon as no program of it matched, and there would be no way to switch to it.
  const all = useAppSelector(programsSlice.selectors.getAllProgramsList);
  const unitName = useAppSelector(getApplianceUnitName);
  // Memoised because both steps go through the whole list, while the chips re-render this part
  // with each change of filter.
  const washingTypes = useMemo(() => washingTypesIn(filterProgramsByUnit(all, unitName)), [all, unitName]);
  // Without a washing type, or with only one to choose from, the control is left out.
  const { washingType } = quick.filters;
  return (
    <Box gap={8} paddingBottom={4}>
      {washingType && washingTypes.length > 1 && (
        <SegmentedControl
          segments={washingTypes.map((value) => ({ value, label: washingTypeTitle(value) }))}
          value={washingType}
          onChange={onWashingType}
          accessibilityLabel={translate('PROGRAM_LIST.KIND')}
        />
      )}
      {/* The chips run on to the edge of the page. */}
      <Box flexDirection="row" alignItems="center" gap={8} marginRight={-16}>
        <IconButton
          variant="secondary"
          iconMonochromeName="icon.common.search"
          accessibilityLabel={translate('GLOBALS.GENERAL.SEARCH_PROGRAMS')}
          onPress={onSearch}
        />
        <ProgramFilterChips {...quick} />
      </Box>
    </Box>
  );
}
