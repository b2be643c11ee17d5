import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';

const entries = [
  { id: 1, label: 'HUBS.SETTINGS.ORDER_WIDGET', route: Screen.HubWidgetsOrderEdit },
  { id: 2, label: 'HUBS.HEADERS.UNIT_OF_MEASURE', route: Screen.HubMeasureUnitEdit },
];

export const HubWidgetsSettingsScreen = () => (
  <PageFrame title={translate('HUBS.WIDGETS.SETTINGS')}>
    <List.Item>
      {entries.map(({ id, label, route }) => (
        <Item.Semantic
          key={id}
          title={translate(label)}
          interactionType="navigation"
          onPress={() => NavigationService.navigate(route)}
        />
      ))}
    </List.Item>
  </PageFrame>
);
