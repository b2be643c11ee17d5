/*
 * Shows the energy saved in a chosen week, month or year, as a sentence and a bar chart.
 * PeriodSwitch changes the period held by usePeriods, and the period goes into the request, the
 * sentence and the chart alike. A total of zero is treated as no savings, and the section then
 * shows an explanation instead of the chart.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { PeriodSwitch } from '@/_shared/blocks/statistics/PeriodSwitch';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useToday } from '@/app/core/useToday';
import { SmartGridHome } from '@/generated/icons/signs';
import { BarChart } from '../../components/BarChart';
import { EmptyState } from '../../components/EmptyState';
import { PendingFigure } from '../../components/PendingFigure';
import { ISO_WEEKS, tabOf } from '../../model/chartConstants';
import { periodRequest } from '../../model/periodRequest';
import { statisticsSlice } from '../../state/statisticsSlice';
import { useStatistics } from '../../useStatistics';
import { energySavedText } from '../energySavedText';
import type { SectionProps } from '../model/SectionProps';

const { actions, selectors } = statisticsSlice;
/**
 * Gives both the periods to choose from and the keys of the tab labels, so a new unit also needs a
 * text for its tab.
 */
const UNITS = ['week', 'month', 'year'] as const;

/** The savings from starts at the smart grid's choice, by week, month or year. */
export function SmartGridCycle({ request }: SectionProps) {
  const periods = usePeriods(UNITS, ISO_WEEKS);
  const { period } = periods;
  const today = useToday();
  // Daily figures are requested for every period, even a year. BarChart receives them as they are,
  // together with the period.
  const { figures, status, retry } = useStatistics(
    actions.fetchSmartGridStatistics({ ...periodRequest(request.macAddress, period), aggregation: 'day' }),
    selectors.getSmartGridStatistics,
  );
  // The sentence and the choice between chart and empty state rest on this total and not on the
  // daily records.
  const saved = numberOf(figures?.totalConsumption);
  // Maps each unit to its translated tab name, with tabOf supplying the middle part of the text
  // key.
  const unitLabels = Object.fromEntries(
    UNITS.map((unit) => [unit, translate(`STATISTICS.SMART_GRID_CYCLE.${tabOf(unit)}_TAB`)]),
  );

  // The switch stays outside the status checks, so another period can be chosen while one is
  // loading or has failed. EmptyState waits until there is no status, but savings already at hand
  // are shown even beside a PendingFigure. The double negation of saved matters: a bare 0 would
  // itself be handed to React as a child to render.
  return (
    <>
      <PeriodSwitch periods={periods} unitLabels={unitLabels} />
      {/* Fixed height: as the page's last section it would otherwise shrink, and the tabs would jump while pressed. */}
      <Box minHeight={380} gap={12}>
        {status && <PendingFigure status={status} retry={retry} />}
        {!status && !saved && <EmptyState description="STATISTICS.SMART_GRID.MORE" />}
        {!!saved && (
          <>
            <Panel>
              <Box flexDirection="row" alignItems="center" gap={12}>
                <SmartGridHome />
                <Box flex={1}>
                  <Typography variant="body_md_bold">{energySavedText(saved, period, today)}</Typography>
                </Box>
              </Box>
            </Panel>
            {!!figures?.days && (
              <BarChart
                title={translate('STATISTICS.SMART_GRID.CHART')}
                unit="kWh"
                period={period}
                records={figures.days.map(({ date, consumption }) => ({ at: date, value: consumption }))}
              />
            )}
          </>
        )}
      </Box>
    </>
  );
}
