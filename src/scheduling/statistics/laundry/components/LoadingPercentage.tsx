/*
 * Charts how full the drum was in each recorded cycle, as a percentage of its maximum load, with
 * the records in the reverse of the order received.
 */
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { cloudDateOf, dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { SectionProps } from '../model/SectionProps';

export function LoadingPercentage({ figures }: SectionProps) {
  // toReversed makes a copy, so the array in the shared figures keeps its order. Labels and values
  // both come from this copy and so stay aligned.
  const loads = (figures.loadingPercentage ?? []).toReversed();
  const title = translate('STATISTICS.LOADING_PERCENTAGE.CHART');
  // A load of 3 with a maximum of 8 is 37.5 and is shown as 38.
  return (
    <StatisticsChart
      title={title}
      unit="%"
      columns={loads.map(({ date }) => ({
        label: dateText(cloudDateOf(date), { day: 'numeric', month: 'numeric' }),
      }))}
      series={[{ name: title, values: loads.map(({ current, max }) => Math.round((100 * current) / max)) }]}
      emptyText={translate('STATISTICS.NOTHING_YET')}
    />
  );
}
