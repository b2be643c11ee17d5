import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { hoursAndMinutes } from '@/app/core/durations';
import { localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import { numberOf, temperatureText, withUnit } from '@/app/core/units';
import { isFavouriteType } from '@/appliances/state/selectedCommand';
import type { ProgramToDelay } from '@/scheduling/delayed-start/model/ProgramToDelay';
import { getCycleParams } from '@/scheduling/delayed-start/tariff/model/cycleSummary';
import { programTitle } from '@/scheduling/forms/model/stepValues';

function detailsOf({ type, selected, timing }: ProgramToDelay) {
  const { time, temp, spin, load } = getCycleParams({
    activeAppliance: { applianceTypeName: type },
    selectedCommand: selected,
    cycleDuration: timing.duration,
  });
  // Water heaters are set in the phone's unit.
  const degrees = ['WH', 'HW'].includes(type) ? localTemperature : temperatureText;
  return [
    { name: 'SMART_ENERGY.DURATION', value: time && hoursAndMinutes(time) },
    { name: 'WH.SCHEDULE_PROGRAM.TEMPERATURE', value: numberOf(temp) && degrees(temp) },
    { name: 'SMART_ENERGY.SPIN', value: numberOf(spin) && withUnit(spin, translate('rpm'), 0) },
    { name: 'SMART_ENERGY.LOAD', value: numberOf(load) && withUnit(load, 'kg') },
  ].flatMap(({ name, value }) => (value ? [{ name, value }] : []));
}

/** The program to schedule. It can be expanded to show its settings. */
export function TariffProgramCard({ toDelay }: { toDelay: ProgramToDelay }) {
  const { colors } = useDesignSystem().semanticTkn;
  const [isOpen, setIsOpen] = useState(false);
  const { selected } = toDelay;
  return (
    <Box backgroundColor={colors.kuv_sem_color_surface_containerLow} borderRadiusKey="kuv_sem_border_radius_lg">
      <ItemFrame onPress={() => setIsOpen(!isOpen)} accessibilityState={{ expanded: isOpen }} testID="tariff-program">
        <IconMonochrome
          name={isFavouriteType(selected) ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline'}
          size="sm"
        />
        <ItemCore title={programTitle(selected.command.programName)} />
        <IconMonochrome name={isOpen ? 'icon.common.chevron-up' : 'icon.common.chevron-down'} size="sm" />
      </ItemFrame>
      {isOpen && (
        <Box flexDirection="row" flexWrap="wrap" paddingHorizontal={16} paddingBottom={8}>
          {detailsOf(toDelay).map(({ name, value }) => (
            <Box key={name} width="50%" paddingBottom={8}>
              <ItemCore title={value} description={translate(name)} />
            </Box>
          ))}
        </Box>
      )}
    </Box>
  );
}
