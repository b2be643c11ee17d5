/*
 * Draws the statistics page of one air conditioner for a chosen period. The filter, the custom
 * days and the current hour give the bars of the period; from these come both the request and the
 * columns of the chart. The answer is turned into one layer per mode, and either a status or the
 * chart with its readings is shown. Request, layers and columns must come from the same period, or
 * figures would land under the wrong labels.
 */
import { differenceInCalendarDays, startOfHour, subDays } from 'date-fns';
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { ChipRow } from '@/_shared/blocks/filter-page/ChipRow';
import { dateOf, isoDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { NewFeatureBanner } from '@/screens/content/banners/components/NewFeatureBanner';
import { OldFiguresNote } from '../components/OldFiguresNote';
import { periodRequest } from '../model/periodRequest';
import { FilterDate } from '../model/vocabulary';
import { statisticsSlice } from '../state/statisticsSlice';
import { useStatistics } from '../useStatistics';
import { CustomPeriod } from './components/CustomPeriod';
import { ModeChart } from './components/ModeChart';
import { Readings } from './components/Readings';
import { modeLayers, NO_DATA } from './model/acChartData';
import { acPeriodOf, mapGraphicTitle, periodChoices } from './model/acPeriods';
import { barLabel } from './model/barLabel';

const { actions, selectors } = statisticsSlice;

/**
 * A function, so that the titles are translated at each drawing and not once when the module
 * loads.
 */
const choices = () => periodChoices.map(({ filter, title }) => ({ value: filter, label: translate(title) }));

/** For how much of the time an air conditioner ran in each mode, and what that took. */
export function StatisticsAcScreen() {
  const macAddress = useMacAddress();
  // Rounded down, so the value, and a request that holds it, stays the same within the hour.
  const hour = useNow((now) => startOfHour(now).getTime());
  const [filter, setFilter] = useState<FilterDate>(FilterDate.DAY);
  // Set once, at the first drawing: opened on 20 March, it runs from 13 to 20 March, and later
  // hours don't move it.
  const [custom, setCustom] = useState(() => ({ from: isoDay(subDays(hour, 7)), to: isoDay(hour) }));

  const isCustom = filter === FilterDate.CUSTOM;
  // The distance between the days, not their number: 1 to 10 January gives 9.
  const days = differenceInCalendarDays(dateOf(custom.to), dateOf(custom.from));
  // Either an ISO day or a time in milliseconds.
  const end = isCustom ? custom.to : hour;
  const bars = acPeriodOf(filter, days, end);
  // `period` is what is left for `periodRequest`; the chart takes `bars` whole.
  const { step, labels, ...period } = bars;
  // `name` stays the raw label, and only `label` is worded for display.
  const columns = labels.map((name) => ({ name, label: barLabel(step, name) }));

  // `hour` makes the request differ every hour: the same labels then mean other hours, so a cached response is wrong.
  const request = { ...periodRequest(macAddress, period), filter, step, ...(step === 'hour' && { hour }) };
  const answer = useStatistics(actions.retrieveAcStatisticsProgram(request), selectors.getAcProgramsStatistics);
  const layers = modeLayers(answer.figures?.[macAddress] || {}, filter, days, end);
  // A status of the request comes first. `every` is also true for no layers at all, so that counts
  // as empty too.
  const status = answer.status ?? (layers.every(({ programName }) => programName === NO_DATA) ? 'empty' : undefined);

  return (
    <PageFrame
      title={translate('STATISTICS.TITLE')}
      action={{
        iconMonochromeName: 'icon.cross.calendar',
        accessibilityLabel: translate(mapGraphicTitle(FilterDate.CUSTOM)),
        // Sets the same filter as the chips, which also brings up `CustomPeriod`.
        onPress: () => setFilter(FilterDate.CUSTOM),
      }}
    >
      <Box flexGrow={1} gap={16}>
        <ChipRow choices={choices()} value={filter} onChange={setFilter} />
        {isCustom && <CustomPeriod period={custom} onChange={setCustom} />}
        {status ? (
          <PageStatus
            status={status}
            onRetry={answer.retry}
            skeleton={<SkeletonBlock height={360} borderRadiusKey="kuv_sem_border_radius_lg" />}
            emptyState={{
              illustrationName: 'NO_DATA',
              title: translate('AC.STATISTICS.EMPTY_STATE_TITLE'),
              description: translate('AC.STATISTICS.EMPTY_STATE_DESCRIPTION'),
            }}
          />
        ) : (
          <>
            <OldFiguresNote {...answer} />
            <NewFeatureBanner page="STATISTICS" resetMargin />
            <ModeChart title={translate(mapGraphicTitle(filter))} columns={columns} layers={layers} period={bars} />
            <Readings request={request} columns={columns} />
          </>
        )}
      </Box>
    </PageFrame>
  );
}
