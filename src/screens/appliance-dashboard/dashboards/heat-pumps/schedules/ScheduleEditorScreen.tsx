/*
 * Chooses the editor from the route's params and the list of schedules. A schedule found by its SK
 * opens in the editor for its kind, and a route without SK begins a new one.
 */
import { useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { GlobalScheduleEditor } from './global/GlobalScheduleEditor';
import { isGlobalSchedule } from './model/kinds';
import { ScheduleSection } from './model/ScheduleSection';
import { useHeatPumpSchedules } from './useHeatPumpSchedules';
import { WeekEditor } from './week/WeekEditor';

/** The editor for all schedules of a heat pump: for rooms, for hot water, and for the whole heat pump. */
export function ScheduleEditorScreen() {
  const { SK, isWaterTank, screen } = useKuvRoute<'AddThermostatSchedule'>().params;
  const { schedules, page } = useHeatPumpSchedules();
  // Without the check for undefined, a schedule lacking an SK would match a route lacking one.
  const found = schedules.find((schedule) => SK !== undefined && schedule.SK === SK);
  // Keeps a deleted schedule until the page has closed.
  const [stored, setStored] = useState(found);
  // Setting state while rendering makes React render again at once; the comparison ends this as
  // soon as both are equal. A schedule that has vanished leaves `stored` as it was.
  if (found && found !== stored) setStored(found);

  if (stored)
    return isGlobalSchedule(stored) ? <GlobalScheduleEditor stored={stored} /> : <WeekEditor stored={stored} />;
  if (!SK)
    return screen === ScheduleSection.GLOBAL_MODE ? <GlobalScheduleEditor /> : <WeekEditor isWaterTank={isWaterTank} />;
  // Reached with an SK that has matched nothing so far. The list's own status goes first, and
  // 'empty' with the text for a missing schedule is used only without one.
  return (
    <PageFrame
      title={translate('ATW.SCHEDULE.EDIT_TITLE')}
      {...page}
      status={page.status ?? 'empty'}
      emptyState={{
        illustrationName: 'NO_SCHEDULES',
        title: translate('ATW.SCHEDULE.GONE_TITLE'),
        description: translate('ATW.SCHEDULE.GONE_DESCRIPTION'),
        button: { label: translate('GLOBALS.GENERAL.BACK'), onPress: NavigationService.goBack },
      }}
    />
  );
}
