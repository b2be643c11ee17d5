/*
 * Shows the hot water schedule on the tank's dashboard, as a card if one is active and as an
 * information box otherwise. The card tells what the next slot brings, unless a holiday is
 * ongoing, and opens the schedule's slots. The heading's link leads to editing instead.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import type { WeeklySchedule } from '@/services/model/records/heatPump';
import { comingSlotOf, whenText } from '../schedules/model/comingSlot';
import { useModesInForce } from '../useModesInForce';
import { BentoBox } from './BentoBox';
import { useTankSchedules } from './useTankSchedules';

/**
 * Takes the schedule as a prop, so the parent has already made sure that one is active. The card
 * always has the resting look, as it announces what comes next.
 */
function ActiveSchedule({ schedule }: { schedule: WeeklySchedule }) {
  const next = comingSlotOf(schedule, new Date(usePresentMinute()));
  // A schedule may have no coming slot. The description is then empty, and the card shows no
  // temperature either.
  const nextText = next ? whenText(next, 'ATW.WT.DHW_SCHEDULE.DESCRIPTION') : '';
  // A holiday replaces the slot's text, hides its temperature and shows the lock. Pressing the
  // card still opens the slots.
  const { onGoingHolidayMode } = useModesInForce();
  return (
    <BentoBox
      icon="icon.cross.schedule"
      isResting
      title={schedule.name}
      description={onGoingHolidayMode ? translate('ATW.DHW_DETAIL.ON_HOLIDAY') : nextText}
      temperature={onGoingHolidayMode ? undefined : next?.temperature}
      isLocked={onGoingHolidayMode}
      onPress={() => NavigationService.navigate(Screen.DHWSchedule, { showInfo: true, SK: schedule.SK })}
      testID="schedule-card"
    />
  );
}

/** The active hot water schedule, on the tank's dashboard. */
export function DHWScheduleSection() {
  const { schedules, active } = useTankSchedules();
  // With an active schedule the link opens that schedule for editing; without one it opens the
  // list, where one can be selected.
  const edit = () =>
    active
      ? NavigationService.navigate(Screen.AddThermostatSchedule, { SK: active.SK, isEdit: true, isWaterTank: true })
      : NavigationService.navigate(Screen.DHWSchedule);
  // With no schedules at all the whole section is left out. The information box is for schedules
  // that exist while none is active.
  if (schedules.length === 0) return null;
  return (
    <PageSection gap={0}>
      <Heading
        title={translate('ATW.WT.DASHBOARD.TEMPERATURE_SCHEDULING_TITLE')}
        link={{ label: translate('GLOBALS.GENERAL.EDIT'), onPress: edit }}
      />
      {active ? (
        <ActiveSchedule schedule={active} />
      ) : (
        <InfoBox.Standalone
          title={translate('ATW.WT.DASHBOARD.NO_ACTIVE_SCHEDULE_TITLE')}
          description={translate('ATW.WT.DASHBOARD.NO_ACTIVE_SCHEDULE_DESCRIPTION')}
        />
      )}
    </PageSection>
  );
}
