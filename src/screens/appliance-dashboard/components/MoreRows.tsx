import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { isWC } from '@/appliances/model/ApplianceType';
import { programsSlice } from '@/programs/state/programsSlice';
import { ownScheduleScreens } from '@/scheduling/forms/model/ownScheduleScreens';

/** Links to the appliance's favourites, history and information. */
export function MoreRows({ appliance, hasPrograms }: { appliance: Appliance; hasPrograms: boolean }) {
  const { applianceTypeName: type } = appliance;
  const isRobot = type === 'RVC';
  const count = useAppSelector((state) => programsSlice.selectors.getFavoriteCommands(state).length);
  return (
    <List.Item>
      <Item.Semantic
        // A favourite doesn't name the zone that it sets in a wine cellar.
        isVisible={hasPrograms && !isWC(type)}
        title={translate('APPLIANCE_DASHBOARD.FAVOURITES')}
        leadingIcon={{ iconMonochromeName: 'icon.common.favorite-outline' }}
        feedback={count > 0 ? { label: String(count) } : undefined}
        interactionType="navigation"
        onPress={() => NavigationService.navigate('Favourites')}
        testID="favourites"
      />
      <Item.Semantic
        isVisible={hasPrograms}
        title={translate('APPLIANCE_DASHBOARD.HISTORY')}
        leadingIcon={{ iconMonochromeName: 'icon.cross.time' }}
        interactionType="navigation"
        onPress={() => NavigationService.navigate('ApplianceHistory')}
        testID="history"
      />
      <Item.Semantic
        isVisible={isRobot || ownScheduleScreens.has(type)}
        title={translate('SCHEDULES.TITLE')}
        leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
        interactionType="navigation"
        onPress={() => NavigationService.navigate(isRobot ? Screen.ProgramsScheduled : Screen.ScheduleProgram)}
        testID="schedules"
      />
      <Item.Semantic
        title={translate('APPLIANCE_DASHBOARD.ABOUT')}
        leadingIcon={{ iconMonochromeName: 'icon.cross.info' }}
        interactionType="navigation"
        onPress={() => NavigationService.navigate(Screen.ApplianceInfo)}
        testID="about"
      />
    </List.Item>
  );
}
