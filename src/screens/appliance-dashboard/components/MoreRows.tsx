/*
 * Builds the closing list of links on a dashboard. Which rows show depends on the appliance type
 * and on whether the caller has programs to offer, while the information row always shows. Each
 * row gets its text, icon and target from rowTo.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { rowTo } from '@/app/frame/navigation/rowTo';
import type { Appliance } from '@/appliances/model/Appliance';
import { isWC } from '@/appliances/model/ApplianceType';
import { programsSlice } from '@/programs/state/programsSlice';
import { ownScheduleScreens } from '@/scheduling/forms/model/ownScheduleScreens';

/** Links to the appliance's favourites, history and information. */
export function MoreRows({ appliance, hasPrograms }: { appliance: Appliance; hasPrograms: boolean }) {
  const { applianceTypeName: type } = appliance;
  // Decides two things: a robot gets the schedules row even if its type isn't in
  // ownScheduleScreens, and its row leads to ProgramsScheduled instead of ScheduleProgram.
  const isRobot = type === 'RVC';
  const schedules = isRobot ? Screen.ProgramsScheduled : Screen.ScheduleProgram;
  // Selects the number and not the list, so the rows are drawn again only when the count changes.
  // Three favourites show as "3", none leaves the row without a label.
  const count = useAppSelector((state) => programsSlice.selectors.getFavoriteCommands(state).length);
  return (
    <List.Item>
      <Item.Semantic
        // A favourite doesn't name the zone that it sets in a wine cellar.
        isVisible={hasPrograms && !isWC(type)}
        {...rowTo('APPLIANCE_DASHBOARD.FAVOURITES', 'icon.common.favorite-outline', 'Favourites')}
        feedback={count > 0 ? { label: String(count) } : undefined}
        testID="favourites"
      />
      <Item.Semantic
        isVisible={hasPrograms}
        {...rowTo('APPLIANCE_DASHBOARD.HISTORY', 'icon.cross.time', 'ApplianceHistory')}
        testID="history"
      />
      <Item.Semantic
        isVisible={isRobot || ownScheduleScreens.has(type)}
        {...rowTo('SCHEDULES.TITLE', 'icon.cross.schedule', schedules)}
        testID="schedules"
      />
      <Item.Semantic {...rowTo('APPLIANCE_DASHBOARD.ABOUT', 'icon.cross.info', Screen.ApplianceInfo)} testID="about" />
    </List.Item>
  );
}
