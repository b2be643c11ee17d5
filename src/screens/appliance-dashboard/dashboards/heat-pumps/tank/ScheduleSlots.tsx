/*
 * Lists a schedule's slots in sections, each slot with its times and temperature, and offers
 * editing from the header. The stored days are first turned into a week, whose type decides how
 * `getDays` groups and labels the sections. A section without slots says so instead of staying
 * blank. Closing is up to the caller, as the page can be reached in more than one way.
 */
import { slotText } from '@/_shared/blocks/schedule/model/timeSlots';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import type { WeeklySchedule } from '@/services/model/records/heatPump';
import { getDays, getWeekType, weekOfDays } from '../schedules/model/weekPlan';

/** A schedule's slots, day by day. */
export function ScheduleSlots({ schedule, onClose }: { schedule: WeeklySchedule; onClose: () => void }) {
  // The week is passed to `getDays` along with its own type, so the sections match how this
  // schedule is laid out.
  const week = weekOfDays(schedule.days);
  // Opens the same form as adding does, but with the key and the edit flag. `isWaterTank` marks
  // the schedule as one for the tank.
  const edit = () =>
    NavigationService.navigate(Screen.AddThermostatSchedule, { SK: schedule.SK, isEdit: true, isWaterTank: true });
  return (
    <PageFrame
      title={schedule.name}
      isLeftClose
      onBack={onClose}
      action={{
        iconMonochromeName: 'icon.common.edit',
        accessibilityLabel: translate('GLOBALS.GENERAL.EDIT'),
        onPress: edit,
      }}
    >
      {getDays(week, getWeekType(week)).map(({ label, slots }) => (
        <PageSection key={label} title={label}>
          <List.Item>
            {slots.map((slot) => (
              <Item.Info
                key={slot.start}
                title={slotText(slot)}
                feedback={{ label: temperatureText(slot.temperature) }}
              />
            ))}
            {slots.length === 0 && <Item.Info title={translate('ATW.SCHEDULE.NO_SLOTS')} />}
          </List.Item>
        </PageSection>
      ))}
    </PageFrame>
  );
}
