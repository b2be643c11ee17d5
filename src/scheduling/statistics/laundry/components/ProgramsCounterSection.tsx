/*
 * Shows the cycle count as a large number, apart from the list of sections because its visibility
 * hangs on the appliance's configuration. The type name is looked up in a table of flags, and the
 * section appears if the configuration contains that flag. Demo mode skips the check and shows a
 * fixed number.
 */
import { translate } from '@/app/core/translate';
import { useApplianceSection } from '@/appliances/hooks/useApplianceSection';
import { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { GraphContainer } from '../../components/GraphContainer';
import { NumericGraph } from '../../components/NumericGraph';
import type { ByAppliance } from '../../state/statisticsSlice';
import type { SectionProps } from '../model/SectionProps';

interface ProgramsCounterSectionProps extends Pick<SectionProps, 'activeAppliance' | 'isDemoMode'> {
  /**
   * Holds the whole response keyed by MAC address, not one appliance's figures as in SectionProps.
   */
  statistics?: ByAppliance<{ programsCounter: number }>;
  showBadgeNew?: boolean;
}

/**
 * Washing machines and washer-dryers share one flag. A type without an entry, such as "NC", gets
 * undefined and so has no section outside demo mode.
 */
const flags: Readonly<Record<string, SECTION_ENUM | undefined>> = {
  DW: SECTION_ENUM.DW_STATISTICS_PROGRAMS_COUNTER,
  TD: SECTION_ENUM.TD_STATISTICS_PROGRAMS_COUNTER,
  WM: SECTION_ENUM.WM_WD_STATISTICS_PROGRAMS_COUNTER,
  WD: SECTION_ENUM.WM_WD_STATISTICS_PROGRAMS_COUNTER,
};

/** How many cycles it has run, where the configuration gives its type this section. */
export function ProgramsCounterSection({
  activeAppliance,
  statistics,
  isDemoMode,
  showBadgeNew,
}: ProgramsCounterSectionProps) {
  const { search } = useApplianceSection();
  const flag = flags[activeAppliance.applianceTypeName];
  // The flag is tested before the search, so search is never called with undefined.
  if (!isDemoMode && !(flag && search(flag))) return null;
  // In demo mode the number is 60 whatever the statistics hold. Otherwise a missing entry for this
  // MAC address counts as 0.
  return (
    <GraphContainer
      showBadgeNew={showBadgeNew}
      sectionTitle="WASHING_CMD&CTRL.STATISTICS.PROGRAMS_COUNTER_TITLE"
      sectionSubtitle="WASHING_CMD&CTRL.STATISTICS.PROGRAMS_COUNTER_DESCRIPTION"
      drawerSubtitle="WASHING_CMD&CTRL.STATISTICS_DRAWER.PROGRAMS_COUNTER_SUBTITLE"
    >
      <NumericGraph
        number={isDemoMode ? 60 : (statistics?.[activeAppliance.macAddress]?.programsCounter ?? 0)}
        title={translate('WASHING_CMD&CTRL.STATISTICS.PROGRAMS_COUNTER_CYCLES')}
        subtitle={translate('WASHING_CMD&CTRL.STATISTICS.PROGRAMS_COUNTER_INFO')}
      />
    </GraphContainer>
  );
}
