/*
 * Shows the food inventory and the shopping lists as two tabs, for one appliance or for the home's
 * widget. The open tab is read from the route, and selecting one writes it back there, so there is
 * no second copy to keep in step. Scanning data is requested on mounting, whichever tab is open.
 * The inventory's add button opens a drawer that sits outside the tabs.
 */
import { use, useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { InTabContext } from '@/_shared/design-system/components/page/InTabContext';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { SmartInventory } from './inventory/SmartInventory';
import { initialTabViewSmartStorage as Tab } from './model/initialTabViewSmartStorage';
import { WIDGET, type OfInventory } from './model/inventoryKey';
import { UnstoredNote } from './scan/components/UnstoredNote';
import { useSmartInventory } from './scan/useSmartInventory';
import { ShoppingListsOverview } from './shopping/lists/ShoppingListsOverview';
import { ShoppingListsTutorial } from './shopping/lists/ShoppingListsTutorial';
import { SmartStorageActionDrawer } from './shopping/SmartStorageActionDrawer';
import { useLastActionToast } from './shopping/useLastActionToast';

/** The open tab is a route parameter, so that every navigation to this screen can choose it. */
const selectTab = (initialTab: Tab) => NavigationService.setParams<'SmartStorage'>({ initialTab });

/**
 * `macAddress` may also be the constant `WIDGET`, for which the shopping lists use their widget
 * view.
 */
function SmartStorage({ macAddress }: OfInventory) {
  // The screen is reachable under two route names, and the name helps to decide the first tab.
  const { name, params } = useKuvRoute<'SmartStorage' | 'ShoppingList'>();
  // The parameters may be absent, so both values can be undefined.
  const { initialTab, editItem } = params ?? {};
  // An explicit tab comes first. Otherwise the route `ShoppingList` or an item to edit opens the
  // shopping lists, and anything else the inventory. On `ShoppingList`, selecting the inventory
  // sets `initialTab`, which then wins over the route's name.
  const tab = initialTab ?? (name === 'ShoppingList' || editItem ? Tab.SHOPPINGLIST : Tab.INVENTORY);
  // The tutorial is rendered only in the shopping tab, so one that is due waits until that tab is
  // open.
  const { retrieveScanning, isTutorialDue, completeTutorial } = useSmartInventory(macAddress);
  // Held above the tabs, because the inventory opens the drawer but doesn't contain it.
  const [isAdding, setIsAdding] = useState(false);
  // Runs again if the hook returns a different function, not on every render.
  useEffect(retrieveScanning, [retrieveScanning]);
  useLastActionToast();

  const tabs = [
    { id: Tab.INVENTORY, label: translate('REF.SMART_STORAGE.INVENTORY') },
    { id: Tab.SHOPPINGLIST, label: translate('REFRIGERATOR_MENU.SHOPPING_LIST') },
  ];
  // As a tab of the dashboard it needs no title of its own.
  const title = use(InTabContext) ? undefined : translate('REFRIGERATOR_MENU.STORAGE');

  return (
    <PageFrame title={title} isScrollable={false}>
      <Box flex={1} gap={12}>
        <TabBar tabs={tabs} selected={tab} onSelect={selectTab} />
        {tab === Tab.INVENTORY ? (
          <>
            <UnstoredNote macAddress={macAddress} />
            <SmartInventory macAddress={macAddress} onAdd={() => setIsAdding(true)} />
          </>
        ) : (
          <>
            <ShoppingListsOverview macAddress={macAddress} view={macAddress === WIDGET ? 'widget' : 'tab'} />
            {isTutorialDue && <ShoppingListsTutorial onEnd={completeTutorial} />}
          </>
        )}
        <SmartStorageActionDrawer macAddress={macAddress} isVisible={isAdding} closeAction={() => setIsAdding(false)} />
      </Box>
    </PageFrame>
  );
}

/** The food of the active appliance. It's remounted for another appliance. */
export function SmartStorageScreen() {
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId);
  // The key gives each appliance a new instance, so an open drawer isn't carried over to the next
  // one. Without an active appliance nothing is rendered.
  return macAddress ? <SmartStorage key={macAddress} macAddress={macAddress} /> : null;
}

/** The food that isn't stored in any appliance, opened from the home's widget. */
export const SmartInventoryWidgetScreen = () => <SmartStorage macAddress={WIDGET} />;
