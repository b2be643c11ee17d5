/*
 * Shows a month's cellar value as an amount and as a weekly chart. The chosen period sets the end
 * date from which both are calculated, using today's value and the activities; the chosen filter
 * affects only the chart. The period and the filter are separate states, so switching the month
 * keeps the filter.
 */
import { endOfDay, parseISO } from 'date-fns';
import { useState } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { PeriodSwitch } from '@/_shared/blocks/statistics/PeriodSwitch';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Chart } from '@/_shared/design-system/components/charts/Chart';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { DataVizPanelChartType } from '@/_shared/design-system/model/DataVizPanelChartType';
import { cloudDateOf, dateText, isoDay } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { fixedText } from '@/app/core/units';
import {
  CellarValueFilters,
  getChartData,
  getSelectedMonthWinesValue,
  retrieveWinesValuesData,
} from '../../../model/statistics/cellarValue';
import { getActiveCellarWineValue } from '../../../state/statisticsSelectors';
import { getActivities, getFirstActivityDate } from '../../../state/wineSelectors';
import { MonthDrawer } from './MonthDrawer';

const { BAR, STACKED_AREA } = DataVizPanelChartType;
/**
 * The values serve both as segment values and as translation keys, so changing one also changes
 * the text that is looked up.
 */
const filters = Object.values(CellarValueFilters);

/**
 * Needs an entry for each filter, as the chart reads its type and colour from here without a
 * fallback.
 */
const look = {
  [CellarValueFilters.TOTAL]: { chartType: STACKED_AREA, color: colors.veniceBlu },
  [CellarValueFilters.ADDED]: { chartType: BAR, color: colors.lightishGreen },
  [CellarValueFilters.REMOVED]: { chartType: BAR, color: colors.orangeRed },
} as const;

/** The six weeks before the end of a month: the value of the cellar, or of the bottles that were added or removed. */
export function CellarValueChart() {
  const value = useAppSelector(getActiveCellarWineValue);
  const activities = useAppSelector(getActivities);
  // Undefined without activities; the month drawer is then hidden and no earlier month is offered.
  const firstActivity = useAppSelector(getFirstActivityDate);
  const [filter, setFilter] = useState<CellarValueFilters>(CellarValueFilters.TOTAL);
  const periods = usePeriods(['month']);
  const { from, to } = periods.period;

  // `to` is a day without a time and is parsed as its first moment. The end of the day is needed
  // for activities on the last day to count.
  const end = endOfDay(parseISO(to));
  const weeks = retrieveWinesValuesData(value, end, activities, firstActivity);
  const { chartType, color } = look[filter];
  // Here `x` is an index into `weeks`, whose own `x` holds the date for the label. A missing value
  // becomes NaN instead of 0, since 0 would claim that the cellar was worth nothing.
  const points = getChartData(filter, weeks, activities.length === 0).map(({ x, y }) => ({
    x,
    y: y ?? Number.NaN,
    color,
    label: dateText(weeks[x]?.x, { day: 'numeric', month: 'short' }),
  }));

  // ISO days sort as text in the order of time, so `<` tells whether the first activity lies
  // before this period. The amount is the cellar's value at the period's end, also while the chart
  // shows added or removed bottles.
  return (
    <CardFrame padding={16} gap={12} borderRadius={16} testID="cellar-value-chart">
      <PeriodSwitch
        periods={periods}
        hasEarlier={firstActivity !== undefined && isoDay(cloudDateOf(firstActivity)) < from}
      />
      {firstActivity && <MonthDrawer periods={periods} first={firstActivity} />}
      <Box alignItems="center">
        <Typography variant="body_xs_regular" color={colors.doveGrey}>
          {translate(`WC.VIRTUAL_WINE_CELLAR_VALUE.${periods.period.offset === 0 ? 'VALUE_NOW' : 'VALUE_THEN'}`)}
        </Typography>
        <Typography variant="title_lg">
          {`${fixedText(getSelectedMonthWinesValue(value, activities, end), 2)}€`}
        </Typography>
      </Box>
      <SegmentedControl
        accessibilityLabel={translate('WC.VIRTUAL_WINE_CELLAR_VALUE.VIEW')}
        segments={filters.map((key) => ({ value: key, label: translate(key) }))}
        value={filter}
        onChange={setFilter}
      />
      <Chart
        chartType={chartType}
        chartData={[points]}
        showXLabels
        emptyText={translate('WC.VIRTUAL_WINE_CELLAR_VALUE.NO_CHANGE')}
      />
    </CardFrame>
  );
}
