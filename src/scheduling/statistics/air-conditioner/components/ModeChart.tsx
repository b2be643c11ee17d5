/*
 * Leaves out the filler layer, works out how the running time divides among the remaining modes,
 * and passes each on as a series.
 */
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { NO_DATA, type ModeLayer } from '../model/acChartData';
import type { AcPeriod } from '../model/acPeriods';
import { sharesOfTime } from '../model/byStep';

interface ModeChartProps {
  title: string;
  columns: readonly { label: string }[];
  layers: readonly ModeLayer[];
  period: AcPeriod;
}

/** A stacked bar chart. The legend shows each mode's share of the total running time. */
export function ModeChart({ title, columns, layers, period }: ModeChartProps) {
  // The filler counts 100 in each bar without figures, so it would distort the shares.
  const modes = layers.filter(({ programName }) => programName !== NO_DATA);
  // In the order of `modes`, which `shares[place]` relies on.
  const shares = sharesOfTime(modes, period);
  // A name with a dot, such as `AC.STATISTICS.PURIFY`, is a text key already, while `IOT_COOL`
  // becomes `PROGRAMS.AC.IOT_COOL`.
  return (
    <StatisticsChart
      title={title}
      unit={translate('AC.STATISTICS.UNIT')}
      columns={columns}
      series={modes.map(({ programName, color, values }, place) => ({
        name: translate(programName.includes('.') ? programName : `PROGRAMS.AC.${programName}`),
        color,
        values,
        summary: withUnit(shares[place], '%', 0),
      }))}
      hasLegend
    />
  );
}
