import { columnsOf, type Period } from '@/_shared/blocks/statistics/model/periods';
import { PeriodSwitch } from '@/_shared/blocks/statistics/PeriodSwitch';
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { usePeriods, type Periods } from '@/_shared/blocks/statistics/usePeriods';
import { translate } from '@/app/core/translate';
import { numberOf, withUnit } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { NumericGraph } from '../components/NumericGraph';
import { PieChart } from '../components/PieChart';
import { ISO_WEEKS, tabOf } from '../model/chartConstants';
import { paintOf } from '../model/LegendItem';
import { barWidth, CurrentTimeTabs, energyIn, meterOf, sources } from './model/energyMeters';

function AccumulatedPowerConsumption() {
  const pump = numberOf(useParameter('energyTotalCp'));
  const element = numberOf(useParameter('energyTotalEc')) ?? 0;
  return (
    <NumericGraph
      number={withUnit(pump === undefined ? undefined : pump + element, 'kWh', 0)}
      title={translate('HPWH.STATISTICS.ACCUMULATED')}
      subtitle={translate('HPWH.STATISTICS.ACCUMULATED_DESCRIPTION')}
    />
  );
}

/** Only the current and the previous period, as the heater stores no more. */
const TimeSelector = ({ periods }: { periods: Periods }) => (
  <PeriodSwitch
    periods={periods}
    hasEarlier={periods.period.offset === 0}
    noEarlierReason={translate('STATISTICS.NO_OLDER')}
  />
);

/** The energy of a period, and how much of it the heating element had to add. */
function EnergyCard({ period }: { period: Period }) {
  const meters = { Cp: useParameter(meterOf(period, 'Cp')), Ec: useParameter(meterOf(period, 'Ec')) };
  const energyDate = useParameter('energyDate');
  const used = sources.map(({ source, label, color }) => {
    const values = energyIn(period, meters[source], energyDate);
    return { label, color, values, value: values.reduce((sum, kWh) => sum + kWh, 0) };
  });
  const tab = tabOf(period.unit);
  const which = period.offset === 0 ? CurrentTimeTabs.THIS : CurrentTimeTabs.LAST;

  return (
    <>
      <StatisticsChart
        title={translate(`HPWH.STATISTICS.${which}_${tab}`)}
        unit="kWh"
        columns={columnsOf(period)}
        series={used.map(({ label, color, values }) => ({ name: translate(label), color: paintOf(color), values }))}
        barWidth={barWidth[tab]}
      />
      {used.some(({ value }) => value > 0) && (
        <PieChart title={translate('HPWH.STATISTICS.SOURCES')} icon="icon.wash.energy-efficiency" shares={used} />
      )}
      <InfoBox.Standalone description={translate('HPWH.STATISTICS.INFO')} />
    </>
  );
}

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
