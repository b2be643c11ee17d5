/*
 * Puts together the statistics page of the water heater: the accumulated total, the switch between
 * periods and the energy of the chosen one. The choice is held by `usePeriods` here, so that the
 * switch can change it and the card follows. The total doesn't depend on it.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { translate } from '@/app/core/translate';
import { ISO_WEEKS } from '../model/chartConstants';
import { AccumulatedPowerConsumption } from './components/AccumulatedPowerConsumption';
import { EnergyCard } from './components/EnergyCard';
import { TimeSelector } from './components/TimeSelector';

/** The energy of a heat-pump water heater, as its own meters report it. */
export function HPWHStatisticsScreen() {
  const periods = usePeriods(['week', 'month', 'year'], ISO_WEEKS);
  return (
    <PageFrame title={translate('STATISTICS.TITLE')}>
      <Box gap={16}>
        <AccumulatedPowerConsumption />
        <TimeSelector periods={periods} />
        <EnergyCard period={periods.period} />
      </Box>
    </PageFrame>
  );
}
