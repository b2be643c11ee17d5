/*
 * Links to the pages for the purifier's care. A table holds a route, an icon and a title for each
 * row, so another link needs only another entry.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { CareFilter, CareSparkles } from '@/generated/icons/care';

/**
 * Holds translation keys instead of texts, because the table is built once on import, while
 * `translate` runs on each render.
 */
const rows = [
  { route: Screen.QBreviaReminder, icon: CareSparkles, title: 'AP.FOOTER_MENU_MORE.Q_BREVIA_REMINDER' },
  { route: Screen.MaintenanceAP, icon: CareFilter, title: 'AP.DASHBOARD.FILTERS' },
];

/**
 * The route is also the React key, so no route may appear twice.
 */
export const CareRows = () => (
  <PageSection title={translate('AP.DASHBOARD.CARE')}>
    <List.Item>
      {rows.map(({ route, icon, title }) => (
        <Item.Semantic
          key={route}
          title={translate(title)}
          leadingIcon={{ iconMonochromeName: icon }}
          interactionType="navigation"
          onPress={() => NavigationService.navigate(route)}
        />
      ))}
    </List.Item>
  </PageSection>
);
