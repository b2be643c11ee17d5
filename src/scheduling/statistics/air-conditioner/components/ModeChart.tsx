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

function nameOf(programName: string) {
  if (programName === NO_DATA) return translate('AC.STATISTICS.NO_DATA');
  return translate(programName.includes('.') ? programName : `PROGRAMS.AC.${programName}`);
}

/** A stacked bar chart. The legend shows each mode's share of the total running time. */
export function ModeChart({ title, columns, layers }: ModeChartProps) {
  const modes = layers.filter(({ programName }) => programName !== NO_DATA);
  const running = sumOf(modes.flatMap(({ values }) => values));
  return (
    <StatisticsChart
      title={title}
      unit={translate('AC.STATISTICS.UNIT')}
      columns={columns}
      series={[...modes, ...layers.filter((layer) => !modes.includes(layer))].map(({ programName, color, values }) => ({
        name: nameOf(programName),
        color,
        values,
        summary: programName === NO_DATA ? '' : withUnit((100 * sumOf(values)) / running, '%', 0),
      }))}
    />
  );
}
