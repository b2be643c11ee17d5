/*
 * Draws the energy of one period as a chart with a series for each source, and below it each
 * source's share. The meters are read as raw text, `energyIn` turns them into one value per
 * column, and the sums of these values feed the pie chart. The pie chart is left out while no
 * source has a sum above 0.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { columnsOf, type Period } from '@/_shared/blocks/statistics/model/periods';
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { PieChart } from '../../components/PieChart';
import { tabOf } from '../../model/chartConstants';
import { paintOf } from '../../model/LegendItem';
import { barWidth, CurrentTimeTabs, energyIn, meterOf, sources } from '../model/energyMeters';

/** The energy of a period, and how much of it the heating element had to add. */
export function EnergyCard({ period }: { period: Period }) {
  // Both hooks run on every render, in the same order. Only the name of the parameter changes with
  // the period: the monthly meters for a year, the daily ones for a week or month.
  const meters = { Cp: useParameter(meterOf(period, 'Cp')), Ec: useParameter(meterOf(period, 'Ec')) };
  const energyDate = useParameter('energyDate');
  const used = sources.map(({ source, label, color }) => {
    const values = energyIn(period, meters[source], energyDate);
    // `values` fill the columns and `value` is their sum: columns of 1.4, 2 and 0.3 give a share
    // of 3.7.
    return { label, color, values, value: values.reduce((sum, kWh) => sum + kWh, 0) };
  });
  const tab = tabOf(period.unit);
  // Any offset other than 0 is titled as the last period, which suffices because `TimeSelector`
  // offers nothing earlier than the previous one.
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
