/*
 * Requests a day's inverter statistics by the hour and draws them as a chart with filter chips.
 * The figures pass through `energyFlows`, whose series feed both the chart and the chips. State
 * holds just the ids that were switched off, and the visible ids are derived from it on each
 * render. A skeleton, a failure text with a retry button, or an empty text takes the chart's place
 * when there is nothing to draw.
 */
import { useState } from 'react';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeOfDay, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { FlowChart } from '@/scheduling/statistics/inverter/components/FlowChart';
import { energyFlows, type InverterView } from '@/scheduling/statistics/inverter/model/energyFlows';
import { periodRequest } from '@/scheduling/statistics/model/periodRequest';
import { statisticsSlice } from '@/scheduling/statistics/state/statisticsSlice';
import { useStatistics } from '@/scheduling/statistics/useStatistics';
import { NoteButton } from '../../../components/Note';

const { actions, selectors } = statisticsSlice;

const hourText = (date: string) => timeText(timeOfDay(date));

interface TodayFlowsProps {
  macAddress: string;
  view: InverterView;
}

/** The day's energy by the hour, with a filter for the lines. */
export function TodayFlows({ macAddress, view }: TodayFlowsProps) {
  const { period } = usePeriods(['day']);
  // `aggregation` comes after the spread, so 'hour' wins over a value from `periodRequest`.
  const request = { ...periodRequest(macAddress, period), aggregation: 'hour' as const };
  const answer = useStatistics(actions.retrieveInverterStatistics(request), selectors.getInverterStatistics);
  // Keeping the hidden ids instead of the shown ones means that a series which first appears in a
  // later answer starts visible.
  const [hidden, setHidden] = useState<readonly string[]>([]);
  const { series } = energyFlows(view, answer.figures || [], hourText);
  const shown = series.map(({ id }) => id).filter((id) => !hidden.includes(id));

  if (answer.status === 'loading') return <SkeletonBlock height={220} />;
  // After the loading case, any other truthy status counts as a failure. The check uses `series`
  // and not `shown`, so hiding every line still leaves the chips there to bring them back.
  if (answer.status || series.length === 0)
    return (
      <Panel title={translate('GLOBALS.GENERAL.TODAY')}>
        <Typography variant="body_md_regular">
          {translate(answer.status ? 'DS.PAGE.FAILED_TITLE' : 'INVERTER.STATISTICS.EMPTY')}
        </Typography>
        {answer.status && <NoteButton label="GLOBALS.GENERAL.TRY_AGAIN" onPress={answer.retry} />}
      </Panel>
    );
  // The chips report what is chosen, and `onChange` stores the complement: with series a, b and c
  // and a choice of a and c, `hidden` becomes ['b'].
  return (
    <PageSection gap={16}>
      <FlowChart title={translate('GLOBALS.GENERAL.TODAY')} series={series} shown={shown} />
      <ChipGroup
        title={translate('INVERTER.STATISTICS.PRODUCTION_FILTER_TITLE')}
        choices={series.map(({ id, name }) => ({ value: id, label: name }))}
        values={shown}
        onChange={(chosen) => setHidden(series.map(({ id }) => id).filter((id) => !chosen.includes(id)))}
      />
    </PageSection>
  );
}
