import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { NO_DATA, type ModeLayer } from '../model/acChartData';

interface ModeChartProps {
  title: string;
  columns: readonly { label: string }[];
  layers: readonly ModeLayer[];
}

const sumOf = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0);

/** A stacked bar chart. The legend shows each mode's share of the total running time. */
export function ModeChart({ title, columns, layers }: ModeChartProps) {
  const modes = layers.filter(({ programName }) => programName !== NO_DATA);
  const running = sumOf(modes.flatMap(({ values }) => values));
  return (
    <StatisticsChart
      title={title}
      unit={translate('AC.STATISTICS.UNIT')}
      columns={columns}
      series={modes.map(({ programName, color, values }) => ({
        name: translate(programName.includes('.') ? programName : `PROGRAMS.AC.${programName}`),
        color,
        values,
        summary: withUnit((100 * sumOf(values)) / running, '%', 0),
      }))}
      hasLegend
    />
  );
}
