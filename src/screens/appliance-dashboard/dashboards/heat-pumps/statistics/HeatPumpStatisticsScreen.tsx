/*
 * Draws a heat pump's energy use per period from meter values in the appliance's last shadow. The
 * chosen period decides which meters are read; their values become one series per use, and the
 * selected chips then feed into the legend items that the chart draws. Without an energy date the
 * page shows its empty state. Stepping to an earlier period is offered only from offset 0.
 */
import { useState } from 'react';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { columnsOf } from '@/_shared/blocks/statistics/model/periods';
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { StatisticsPage } from '@/_shared/blocks/statistics/StatisticsPage';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { ISO_WEEKS } from '@/scheduling/statistics/model/chartConstants';
import { paintOf } from '@/scheduling/statistics/model/LegendItem';
import { energyIn } from '@/scheduling/statistics/water-heater/model/energyMeters';
import { StaleWhileOffline } from '../../../components/StaleWhileOffline';
import { energyUses, getLegendItems, meterOf } from '../model/energyUses';

/** A heat pump's energy consumption and its uses, as measured by the heat pump. */
export function HeatPumpStatistics() {
  const periods = usePeriods(['week', 'month', 'year'], ISO_WEEKS);
  const { period } = periods;
  // Every use is selected at first. An empty selection is possible and gives the chart its own
  // empty text.
  const [selected, setSelected] = useState<string[]>(energyUses.map(({ id }) => id));
  // The energy date is read first, then one meter per use in the order of `energyUses`. The lines
  // below rely on that order.
  const meters = useFromAppliance((pump) => {
    const names = ['energyDate' as const, ...energyUses.map(({ id }) => meterOf(period, id))];
    return names.map((name) => pump?.lastShadow?.parameters?.[name]?.parNewVal);
  });
  const [energyDate, ...values] = meters;

  // Pairs each use with its meter by position: the use at place 0 gets the second value read,
  // since the date was split off.
  const series = energyUses.map((use, place) => ({ ...use, values: energyIn(period, values[place], energyDate) }));
  const items = getLegendItems(series, selected);
  return (
    <StatisticsPage
      title={translate('STATISTICS.TITLE')}
      periods={periods}
      hasEarlier={period.offset === 0}
      noEarlierReason={translate('STATISTICS.NO_OLDER')}
      status={energyDate ? undefined : 'empty'}
    >
      <StaleWhileOffline />
      <StatisticsChart
        title={translate('ATW.STATISTICS.ENERGY')}
        unit="kWh"
        columns={columnsOf(period)}
        series={items.map(({ label, color, total, share, ...item }) => ({
          name: translate(label),
          color: paintOf(color),
          values: item.values,
          summary: `${withUnit(total, 'kWh')} (${withUnit(share, '%')})`,
        }))}
        emptyText={selected.length === 0 ? translate('ATW.STATISTICS.NONE_CHOSEN') : undefined}
      />
      <ChipGroup
        title={translate('ATW.STATISTICS.FILTER')}
        choices={energyUses.map(({ id, label }) => ({ value: id as string, label: translate(label) }))}
        values={selected}
        onChange={setSelected}
      />
    </StatisticsPage>
  );
}
