import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';

/** The way to an energy plan for the open air conditioner or water heater. */
export function NewPlanRow() {
  const applianceType = useAppSelector(getActiveApplianceType);
  return (
    <List.Item>
      <Item.Semantic
        title={translate('SMART_ENERGY.PLAN.NEW')}
        description={translate('SMART_ENERGY.PLAN.NEW_DESCRIPTION')}
        leadingIcon={{ iconMonochromeName: 'icon.cross.eco' }}
        interactionType="navigation"
        onPress={() =>
          NavigationService.navigate(Screen.StandardSmartPrograms, {
            navigationPath: Screen.EnergyOptimizedSchedule,
            applianceType,
          })
        }
        testID="add-energy-plan"
      />
    </List.Item>
  );
}
