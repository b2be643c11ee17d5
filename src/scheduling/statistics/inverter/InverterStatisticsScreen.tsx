/*
 * Shows the energy flows of an inverter for a chosen period, as lines and as a pie. The period
 * determines the request and how its records are labelled; `energyFlows` then turns the records
 * into the series and shares of the chosen view. The tab and the filter act only on figures
 * already received, so they don't change the request.
 */
import { useState } from 'react';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import type { PeriodUnit } from '@/_shared/blocks/statistics/model/periods';
import { StatisticsPage } from '@/_shared/blocks/statistics/StatisticsPage';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { dateText, timeOfDay, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { Step } from '@/services/model/records/statistics';
import { OldFiguresNote } from '../components/OldFiguresNote';
import { PieChart } from '../components/PieChart';
import { ISO_WEEKS } from '../model/chartConstants';
import { periodRequest } from '../model/periodRequest';
import { statisticsSlice } from '../state/statisticsSlice';
import { useStatistics } from '../useStatistics';
import { FlowChart } from './components/FlowChart';
import { energyFlows, type InverterView } from './model/energyFlows';

const { actions, selectors } = statisticsSlice;

/**
 * Returns a function, so a format can be fixed in the table before any date is known.
 */
const labelled = (parts: Intl.DateTimeFormatOptions) => (date: string) => dateText(date, parts);

/** The period that one record covers, and its label in the chart. */
const steps: Record<PeriodUnit, [Step, (date: string) => string]> = {
  day: ['hour', (date) => timeText(timeOfDay(date))],
  week: ['day', labelled({ weekday: 'short' })],
  month: ['day', labelled({ day: 'numeric' })],
  halfYear: ['month', labelled({ month: 'short' })],
  year: ['month', labelled({ month: 'short' })],
};

/**
 * `InverterView` has more members than these; only the two listed here get a tab.
 */
const views = ['production', 'consumption'] as const;
/**
 * The view becomes part of the text key: 'production' with '_SHARES' gives
 * INVERTER.STATISTICS.PRODUCTION_SHARES.
 */
const textOf = (view: InverterView, what = '') => translate(`INVERTER.STATISTICS.${view.toUpperCase()}${what}`);

/** Where the sun's energy went, and where that of the house came from. */
export function InverterStatisticsScreen() {
  const macAddress = useMacAddress();
  const periods = usePeriods(['day', 'week', 'month', 'year'], ISO_WEEKS);
  const [view, setView] = useState<InverterView>('production');
  // Keeps what is hidden, not what is shown, so a view without an entry shows all its flows. Each
  // view has its own list, which survives a change of tab.
  const [hidden, setHidden] = useState<Partial<Record<InverterView, string[]>>>({});

  // For a week this gives 'day', so one record per day, labelled with the weekday.
  const [aggregation, labelOf] = steps[periods.period.unit];
  const request = { ...periodRequest(macAddress, periods.period), aggregation };
  const answer = useStatistics(actions.retrieveInverterStatistics(request), selectors.getInverterStatistics);
  // Without figures there are no series, and the page is then shown as empty. That holds only if
  // the answer has no status of its own, which goes first.
  const { series, shares } = energyFlows(view, answer.figures || [], labelOf);
  const flows = series.map(({ id }) => id);
  // Both the chart and the chips get this list. When the chips change, the flows that aren't
  // chosen are stored as hidden.
  const shown = flows.filter((id) => !hidden[view]?.includes(id));

  return (
    <StatisticsPage
      title={translate('STATISTICS.TITLE')}
      periods={periods}
      status={answer.status ?? (series.length === 0 ? 'empty' : undefined)}
      onRetry={answer.retry}
      emptyState={{
        illustrationName: 'SMART_GRID_HOME',
        title: translate('AC.STATISTICS.EMPTY_STATE_TITLE'),
        description: translate('INVERTER.STATISTICS.EMPTY'),
      }}
    >
      <OldFiguresNote {...answer} />
      <TabBar tabs={views.map((id) => ({ id, label: textOf(id) }))} selected={view} onSelect={setView} />
      <FlowChart title={textOf(view)} series={series} shown={shown} />
      <ChipGroup
        title={translate('INVERTER.STATISTICS.FILTER')}
        choices={series.map(({ id, name }) => ({ value: id, label: name }))}
        values={shown}
        onChange={(chosen) => setHidden({ ...hidden, [view]: flows.filter((id) => !chosen.includes(id)) })}
      />
      <PieChart
        title={textOf(view, '_SHARES')}
        icon={view === 'production' ? 'icon.cross.sun' : 'icon.common.home'}
        shares={shares.map(({ title, value, color }) => ({ label: title, value, color, text: withUnit(value, 'kWh') }))}
      />
    </StatisticsPage>
  );
}
