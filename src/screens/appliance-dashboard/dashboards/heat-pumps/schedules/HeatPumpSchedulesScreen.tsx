/*
 * Lists the schedules of a heat pump in sections for rooms, hot water and the whole pump. One hook
 * delivers all schedules together with the state of the page, and the predicates for the kinds
 * split them into groups. The room and global groups share a layout of rows with a button for
 * adding; hot water is a single link to a screen of its own. Opening and switching a schedule is
 * left to its `ScheduleEntry`.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { HeatPumpSchedule } from '@/services/model/records/heatPump';
import { useAtwZoneRooms } from '../useAtwZoneRooms';
import { isGlobalSchedule, isZoneSchedule } from './model/kinds';
import { ScheduleSection } from './model/ScheduleSection';
import { ScheduleEntry } from './ScheduleEntry';
import { SharedRoomsNote } from './SharedRoomsNote';
import { useHeatPumpSchedules } from './useHeatPumpSchedules';

interface GroupProps {
  /**
   * A text key, like `description`; the group translates both.
   */
  title: string;
  /** An explanation of this kind of schedule. */
  description: string;
  /**
   * Already filtered to the group's kind; the group itself doesn't check it.
   */
  schedules: readonly HeatPumpSchedule[];
  onAdd: () => void;
}

/**
 * The description stands in for an empty list and goes as soon as there is one schedule. The
 * button for adding is there in both cases.
 */
const Group = ({ title, description, schedules, onAdd }: GroupProps) => (
  <PageSection title={translate(title)}>
    {schedules.length === 0 && (
      <Box paddingHorizontal={12}>
        <Typography variant="body_sm_regular">{translate(description)}</Typography>
      </Box>
    )}
    {schedules.map((schedule) => (
      <ScheduleEntry key={schedule.SK} schedule={schedule} />
    ))}
    <List.Item>
      <Item.Action title={translate('SCHEDULES.ADD')} iconMonochromeName="icon.cool.add" onPress={onAdd} />
    </List.Item>
  </PageSection>
);

/**
 * Passes no SK, which the editor takes as the wish for a new schedule. Without `screen` it opens
 * the week editor, with GLOBAL_MODE the global one.
 */
const openEditor = (params: { screen?: ScheduleSection }) =>
  NavigationService.navigate(Screen.AddThermostatSchedule, params);

/** All schedules of a heat pump: for rooms, for hot water, and for the whole heat pump. */
export function HeatPumpSchedulesScreen() {
  const { schedules, page } = useHeatPumpSchedules();
  // With no rooms, the whole room group is left out, including its button; the other two sections
  // don't depend on it.
  const { rooms } = useAtwZoneRooms();
  return (
    <PageFrame title={translate('SCHEDULES.TITLE')} {...page}>
      <SharedRoomsNote />
      {rooms.length > 0 && (
        <Group
          title="ATW.SCHEDULE.ROOMS"
          description="ATW.SCHEDULE.ROOMS_HINT"
          schedules={schedules.filter(isZoneSchedule)}
          onAdd={() => openEditor({})}
        />
      )}
      <PageSection title={translate('ATW.SCHEDULE.HOT_WATER')}>
        <List.Item>
          <Item.Semantic
            title={translate('ATW.WT.DASHBOARD.TEMPERATURE_SCHEDULING_TITLE')}
            leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
            interactionType="navigation"
            onPress={() => NavigationService.navigate(Screen.DHWSchedule)}
          />
        </List.Item>
      </PageSection>
      <Group
        title="ATW.GLOBAL_SCHEDULE.TITLE"
        description="ATW.GLOBAL_SCHEDULE.HINT"
        schedules={schedules.filter(isGlobalSchedule)}
        onAdd={() => openEditor({ screen: ScheduleSection.GLOBAL_MODE })}
      />
    </PageFrame>
  );
}
