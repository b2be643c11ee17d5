/*
 * Loads the temperatures of past washes with a request of its own and draws them as one series
 * over their dates.
 */
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { cloudDateOf, dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { PendingFigure } from '../../components/PendingFigure';
import { statisticsSlice } from '../../state/statisticsSlice';
import { useStatistics } from '../../useStatistics';
import type { SectionProps } from '../model/SectionProps';

const { actions, selectors } = statisticsSlice;

export function TemperatureTrend({ request }: SectionProps) {
  const answer = useStatistics(actions.retrieveTemperatureTrend(request), selectors.getTemperatureTrend);
  // Comes before the chart, whose empty text would otherwise claim that there is nothing yet while
  // the request is still unfinished.
  if (answer.status) return <PendingFigure {...answer} />;
  // The washes keep the order of the response, unlike in LoadingPercentage, which reverses its
  // records. Each label and value share an index because both are mapped from this array.
  const washes = answer.figures || [];
  const title = translate('STATISTICS.TEMPERATURE_TREND.CHART');
  return (
    <StatisticsChart
      title={title}
      unit="°C"
      columns={washes.map(({ date }) => ({
        label: dateText(cloudDateOf(date), { day: 'numeric', month: 'numeric' }),
      }))}
      series={[{ name: title, values: washes.map(({ temperature }) => temperature) }]}
      emptyText={translate('STATISTICS.NOTHING_YET')}
    />
  );
}
