/*
 * Shows water statistics for a day, a week or a month. The chosen period determines the tab and
 * the dates of the report, and the days that come back through the store feed the chart, the
 * average and the calendar. The functions of the statistics model do the calculations, and this
 * component passes them the right offsets.
 */
import type { PeriodUnit } from '@/_shared/blocks/statistics/model/periods';
import { StatisticsPage } from '@/_shared/blocks/statistics/StatisticsPage';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { AverageIntakeCard } from './components/AverageIntakeCard';
import { GoalCalendar } from './components/GoalCalendar';
import { IntakeChart } from './components/IntakeChart';
import { useWaterReport } from './components/useWaterReport';
import {
  getAverageIntakeData,
  getCalendarStats,
  getChartGoalLines,
  getElabStatisticsData,
  Tabs,
} from './model/statistics';
import { waterSlice } from './state/waterSlice';

const { selectors } = waterSlice;
/**
 * The day is left out on purpose of the lookup: a unit that isn't here falls back to `Tabs.DAILY`.
 */
const longTabs: Partial<Record<PeriodUnit, Tabs>> = { week: Tabs.WEEKLY, month: Tabs.MONTHLY };

export function WaterTrackingStatisticsScreen() {
  const periods = usePeriods(['day', 'week', 'month'], { initialUnit: 'week' });
  const { offset, from, to } = periods.period;
  const tab = longTabs[periods.period.unit] ?? Tabs.DAILY;
  // `isThere` decides what the page shows: once the report is there, the status is withheld, so a
  // later failure doesn't replace the statistics.
  const { status, isThere, retry } = useWaterReport({ view: tab, startDate: from, endDate: to });
  const days = useAppSelector(selectors.getWaterTrackingStatistics);
  // Used for `hasEarlier` only when the report is there. Before that the way to earlier periods
  // stays open, so a report that is loading or has failed doesn't block it.
  const existPreviousData = useAppSelector(selectors.getWaterTrackingExistPreviousData);
  const unit = useAppSelector(selectors.getWaterTrackingUnit);

  // Other tabs get an offset of 0, as the offset in weeks would shift the day's chart.
  const offsetOf = (each: Tabs) => (each === tab ? offset : 0);
  // In the order daily, weekly, monthly, as the functions below expect. An offset of 1 in the week
  // tab gives `[0, 1, 0]`. `as const` makes it a tuple, which TypeScript needs to spread it into
  // separate parameters.
  const offsets = [offsetOf(Tabs.DAILY), offsetOf(Tabs.WEEKLY), offsetOf(Tabs.MONTHLY)] as const;
  // Shared by the chart and the calendar, so both show the same level for a day.
  const bars = getElabStatisticsData(days, tab, ...offsets);

  return (
    <StatisticsPage
      title={translate('GLOBALS.DASHBOARD_MENU_DRAWER.ANALYTICS')}
      periods={periods}
      hasEarlier={!isThere || existPreviousData}
      status={isThere ? undefined : status}
      onRetry={retry}
    >
      {days.length > 0 ? (
        <>
          <IntakeChart bars={bars} goalLines={getChartGoalLines(days, tab, ...offsets)} unit={unit} />
          <AverageIntakeCard {...getAverageIntakeData(days, tab, offset, existPreviousData)} />
        </>
      ) : (
        <EmptyState illustrationName="NO_DATA" description={translate('WIDGET.WATER_TRACKING_STATISTICS.EMPTY')} />
      )}
      {tab !== Tabs.DAILY && (
        <GoalCalendar
          tab={tab}
          from={from}
          bars={bars}
          {...getCalendarStats(days, tab === Tabs.WEEKLY ? 'week' : 'months', offset)}
        />
      )}
    </StatisticsPage>
  );
}
