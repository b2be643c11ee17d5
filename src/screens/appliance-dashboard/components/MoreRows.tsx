import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { isAC } from '@/appliances/model/ApplianceType';
import { programsSlice } from '@/programs/state/programsSlice';

/** The ways from an appliance to its favourites, its past, its group and its facts. */
export function MoreRows({ appliance, hasPrograms }: { appliance: Appliance; hasPrograms: boolean }) {
  const count = useAppSelector((state) => programsSlice.selectors.getFavoriteCommands(state).length);
  return (
    <List.Item>
      <Item.Semantic
        isVisible={hasPrograms}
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
        isVisible={isAC(appliance.applianceTypeName)}
        title={translate('APPLIANCE_DASHBOARD.GROUPS')}
        leadingIcon={{ iconMonochromeName: 'icon.hvac.air-conditioner-double' }}
        interactionType="navigation"
        onPress={() => NavigationService.navigate(Screen.AirConditionerHub)}
        testID="groups"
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
