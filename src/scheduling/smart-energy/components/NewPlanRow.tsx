import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';

/** The way to an energy plan for the open air conditioner or water heater. */
export const NewPlanRow = () => (
  <List.Item>
    <Item.Semantic
      title={translate('SMART_ENERGY.PLAN.NEW')}
      description={translate('SMART_ENERGY.PLAN.NEW_DESCRIPTION')}
      leadingIcon={{ iconMonochromeName: 'icon.cross.eco' }}
      interactionType="navigation"
      onPress={() => NavigationService.navigate(Screen.StandardSmartPrograms)}
      testID="add-energy-plan"
    />
  </List.Item>
);
