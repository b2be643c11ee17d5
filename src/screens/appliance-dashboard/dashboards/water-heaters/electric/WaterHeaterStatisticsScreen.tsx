/*
 * Charts how often each mode was selected in the chosen week or year, with chips to hide single
 * modes. The period determines the request, and its answer is filtered by what the heater offers,
 * stacked into one layer per mode and drawn along the period's columns. The chips affect only the
 * layers: hiding a mode sends no new request, and doesn't turn the page into an empty one.
 */
import { useState } from 'react';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { columnsOf, type PeriodUnit } from '@/_shared/blocks/statistics/model/periods';
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { StatisticsPage } from '@/_shared/blocks/statistics/StatisticsPage';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { WHSeries } from '@/appliances/model/series';
import { OldFiguresNote } from '@/scheduling/statistics/components/OldFiguresNote';
import { ISO_WEEKS } from '@/scheduling/statistics/model/chartConstants';
import { periodRequest } from '@/scheduling/statistics/model/periodRequest';
import { statisticsSlice } from '@/scheduling/statistics/state/statisticsSlice';
import { useStatistics } from '@/scheduling/statistics/useStatistics';
import { getStackWhArray } from '@/scheduling/statistics/water-heater/model/modeCharts';

const { actions, selectors } = statisticsSlice;

const units: readonly [PeriodUnit, PeriodUnit] = ['week', 'year'];
const allModes = ['NORMAL', 'ECO', 'MAX', 'BPS'] as const;

/** How often each mode was selected, by weekday or by month. */
export function WaterHeaterStatisticsScreen() {
  const macAddress = useMacAddress();
  // Also true while no heater is found, since undefined differs from the series too; the mode is
  // left out only for a known KZ8.
  const hasMax = useFromAppliance((heater) => heater?.series !== WHSeries.KZ8);
  const periods = usePeriods(units, ISO_WEEKS);
  // Keeping the hidden modes rather than the shown ones means that everything is visible at first,
  // and that a mode appears by itself if `hasMax` turns true later.
  const [hidden, setHidden] = useState<readonly string[]>([]);
  const { period } = periods;
  const answer = useStatistics(
    actions.storeRetrieveChangeMode(periodRequest(macAddress, period)),
    selectors.getRetrieveChangeMode,
  );

  const modes = allModes.filter((mode) => hasMax || mode !== 'MAX');
  const shown = modes.filter((mode) => !hidden.includes(mode));
  // Max entries are dropped here as well as from the chips, so that a period with nothing else in
  // it counts as empty for a heater without that mode. The comparison ignores case because the
  // names come from the answer.
  const changes = (answer.figures ?? []).filter(({ value }) => hasMax || value.toUpperCase() !== 'MAX');
  // Hidden modes stay in the list with `selected` false, instead of being removed.
  const filters = modes.map((value) => ({ value, selected: shown.includes(value) }));
  const layers = getStackWhArray(filters, changes, { start: period.from, end: period.to }, period.unit === 'week');
  // Names in either case lead to the same text: 'eco' and 'ECO' both give `WH.MODE.ECO_MODE`.
  const nameOf = (mode: string) => translate(`WH.MODE.${mode.toUpperCase()}_MODE`);

  return (
    <StatisticsPage
      title={translate('STATISTICS.TITLE')}
      periods={periods}
      unitLabels={{ week: translate('OV.STATISTICS.WEEKLY'), year: translate('OV.STATISTICS.MONTHLY') }}
      status={answer.status ?? (changes.length === 0 ? 'empty' : undefined)}
      onRetry={answer.retry}
    >
      <OldFiguresNote {...answer} />
      <ChipGroup
        title={translate('WH.STATISTICS.FILTER_FOR_MODES')}
        choices={modes.map((mode) => ({ value: mode, label: nameOf(mode) }))}
        values={shown}
        onChange={(chosen) => setHidden(modes.filter((mode) => !chosen.includes(mode)))}
      />
      <StatisticsChart
        title={translate('WH.STATISTICS.MODES_TITLE')}
        columns={columnsOf(period)}
        series={layers.map((layer) => ({
          name: nameOf(layer[0]?.programName ?? ''),
          color: layer[0]?.color,
          values: layer.map(({ count }) => count),
        }))}
      />
    </StatisticsPage>
  );
}
