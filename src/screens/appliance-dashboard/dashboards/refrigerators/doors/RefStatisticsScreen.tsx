/*
 * Puts together the statistics page for door openings. The chosen period determines the request,
 * and the selected doors determine which of the returned records count. Bars come from the
 * filtered records, and summary and grade from the bars, so a change of the doors alone updates
 * every figure from the same answer. The previous period is fetched separately and passes through
 * the same filter for the comparison.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { StatisticsPage } from '@/_shared/blocks/statistics/StatisticsPage';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getIsChiller } from '@/appliances/state/applianceFacts';
import { OldFiguresNote } from '@/scheduling/statistics/components/OldFiguresNote';
import { statisticsSlice } from '@/scheduling/statistics/state/statisticsSlice';
import { useStatistics } from '@/scheduling/statistics/useStatistics';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { BarChartGradient } from './BarChartGradient';
import { DoorComparison, DoorGrade, DoorSummary } from './DoorFigures';
import { getSectionButtons } from './getSectionButtons';
import { FridgeDoorPeriods } from './model/barChartUtils';
import { barsOf, comparableOf, summaryOf } from './model/doorOpenings';
import { gradeOf } from './model/doorRating';
import { doorFilterOf, doorSectionsOf, orAllDoors, type SectionState } from './model/doorSections';
import { useDoorPeriods } from './useDoorPeriods';
import { usePreviousOpenings } from './usePreviousOpenings';

const { actions, selectors } = statisticsSlice;

/** How often the doors were opened, with a rating. */
export function RefStatisticsScreen() {
  const { macAddress, isUpright, isFreezer, isPremium } = useRefrigeratorStatus();
  const isChiller = useAppSelector(getIsChiller);
  const { width } = useWindowDimensions();
  const { periods, previous, today, hasEarlier } = useDoorPeriods();
  const { period } = periods;
  const request = actions.retrieveRefStatistics({ macAddress, from: period.from, to: period.to });
  const answer = useStatistics(request, selectors.openDoorStatistics);
  // Cut to as many days as have passed in the current period; otherwise a week that has just begun
  // would be compared with a full one.
  const comparable = comparableOf(usePreviousOpenings(macAddress, previous), { previous, period, today });

  // A freezer always has this door and an upright appliance never does. Any other appliance has it
  // unless it is a chiller or premium model.
  const hasFreezer = !isUpright && (isFreezer || !(isChiller || isPremium));
  // Passed on by position, so the order must be that of the parameters of `doorSectionsOf`: switch
  // zone, freezer, fridge, chiller.
  const doors = [isUpright, hasFreezer, !isUpright && !isFreezer, isChiller] as const;
  const offered = doorSectionsOf(...doors);
  const all: SectionState = Object.fromEntries(offered.map((key) => [key, { selected: true }]));
  // The state stays undefined until a chip is pressed, and all offered doors then count as
  // selected. `orAllDoors` returns to this state when the last door is switched off.
  const [sections = all, setSections] = useState<SectionState>();

  const filter = doorFilterOf(sections);
  // Before an answer has arrived the list is empty, which still gives a bar of 0 for each day or
  // month.
  const bars = barsOf(period, answer.figures ?? [], filter);
  const summary = summaryOf(bars);
  // Undefined if no bar is above 0; the page then has no grade.
  const grade = gradeOf(bars, period, today);
  // Any unit but the week has one bar per month, so its labels are months.
  const kind = period.unit === 'week' ? FridgeDoorPeriods.WEEK : FridgeDoorPeriods.MONTH;

  return (
    <StatisticsPage
      title={translate('REF.HEADER_BOX.DOOR')}
      periods={periods}
      hasEarlier={hasEarlier}
      noEarlierReason={translate('STATISTICS.NO_OLDER')}
      status={answer.status}
      onRetry={answer.retry}
    >
      <OldFiguresNote {...answer} />
      {offered.length > 1 &&
        getSectionButtons(summary.total, sections, width, (chosen) => setSections(orAllDoors(chosen)), ...doors)}
      <CardFrame padding={16} gap={16} borderRadiusKey="kuv_sem_border_radius_lg">
        <BarChartGradient bars={bars} period={kind} />
        <DoorComparison
          total={summary.total}
          previous={summaryOf(barsOf(previous, comparable, filter)).total}
          period={kind}
        />
      </CardFrame>
      <DoorSummary summary={summary} />
      {grade && <DoorGrade grade={grade} />}
    </StatisticsPage>
  );
}
