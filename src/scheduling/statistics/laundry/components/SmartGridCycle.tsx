import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { PeriodSwitch } from '@/_shared/blocks/statistics/PeriodSwitch';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { SmartGridHome } from '@/generated/icons/signs';
import { BarChart } from '../../components/BarChart';
import { EmptyState } from '../../components/EmptyState';
import { Panel } from '../../components/Panel';
import { PendingFigure } from '../../components/PendingFigure';
import { ISO_WEEKS, tabOf } from '../../model/chartConstants';
import { periodRequest } from '../../model/periodRequest';
import { statisticsSlice } from '../../state/statisticsSlice';
import { useStatistics } from '../../useStatistics';
import { energySavedText } from '../energySavedText';
import type { SectionProps } from '../model/SectionProps';

const { actions, selectors } = statisticsSlice;
const UNITS = ['week', 'month', 'year'] as const;

/** What it has saved to let the smart grid choose the time, by week, month or year. */
export function SmartGridCycle({ request }: SectionProps) {
  const periods = usePeriods(UNITS, ISO_WEEKS);
  const { period } = periods;
  const { figures, status, retry } = useStatistics(
    actions.fetchSmartGridStatistics({ ...periodRequest(request.macAddress, period), aggregation: 'day' }),
    selectors.getSmartGridStatistics,
  );
  const saved = numberOf(figures?.totalConsumption);
  const unitLabels = Object.fromEntries(
    UNITS.map((unit) => [unit, translate(`STATISTICS.SMART_GRID_CYCLE.${tabOf(unit)}_TAB`)]),
  );

  return (
    <>
      <PeriodSwitch periods={periods} unitLabels={unitLabels} />
      {/* The last section of the page keeps its height, or the switch would move from under the finger. */}
      <Box minHeight={380} gap={12}>
        {status && <PendingFigure status={status} retry={retry} />}
        {!status && !saved && <EmptyState />}
        {!!saved && (
          <>
            <Panel>
              <Box flexDirection="row" alignItems="center" gap={12}>
                <SmartGridHome />
                <Box flex={1}>
                  <Typography variant="body_md_bold">{energySavedText(saved, period)}</Typography>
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
