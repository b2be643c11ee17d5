import { use, useEffect, useState } from 'react';
import { Tutorial } from '@/_shared/blocks/tutorial/Tutorial';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { InTabContext } from '@/_shared/design-system/components/page/InTabContext';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useTurn } from '@/notifications/useTurn';
import { mayShowTutorials } from '@/screens/content/tutorials/state/mayShowTutorials';
import { SmartInventory } from './inventory/SmartInventory';
import { initialTabViewSmartStorage as Tab } from './model/initialTabViewSmartStorage';
import { WIDGET, type OfInventory } from './model/inventoryKey';
import { useSmartInventory } from './scan/useSmartInventory';
import { ShoppingListsOverview } from './shopping/lists/ShoppingListsOverview';
import { SmartStorageActionDrawer } from './shopping/SmartStorageActionDrawer';
import { useLastActionToast } from './shopping/useLastActionToast';
import { smartInventorySlice } from './state/smartInventorySlice';

/** The open tab is a route parameter, so that every navigation to this screen can choose it. */
const selectTab = (initialTab: Tab) => NavigationService.setParams<'SmartStorage'>({ initialTab });

/** Tells that scanned food isn't in the inventory before it has been reviewed. */
function UnstoredNote({ macAddress }: OfInventory) {
  const { getSmartInventoryScannedItems } = smartInventorySlice.selectors;
  const count = useAppSelector((state) => getSmartInventoryScannedItems(state, macAddress).length);
  if (count === 0) return null;
  return (
    <InfoBoxStandalone
      type="warning"
      description={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.NOT_STORED')}
      button={{
        label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.REVIEW', { count }),
        onPress: () => NavigationService.navigate('SmartInventoryAddItems', { macAddress }),
        testID: 'review-unstored',
      }}
    />
  );
}

const pictures = ['GROCERIES', 'SUCCESS'] as const;

/** Explains how shopping lists and inventory work together. */
function ShoppingListsTutorial({ onEnd }: { onEnd: () => void }) {
  const [isVisible, setIsVisible] = useState(useAppSelector(mayShowTutorials));
  const [page, setPage] = useState(0);
  const items = pictures.map((illustrationName, place) => ({
    illustrationName,
    title: translate(`REF.SHOPPING_LIST.TUTORIAL.${place + 1}.TITLE`),
    description: translate(`REF.SHOPPING_LIST.TUTORIAL.${place + 1}.DESCRIPTION`),
  }));
  return (
    <Tutorial
      isVisible={useTurn(isVisible)}
      setIsVisible={setIsVisible}
      items={items}
      selectedIndex={page}
      setSelectedIndex={setPage}
      completeTutorial={onEnd}
    />
  );
}

function SmartStorage({ macAddress }: OfInventory) {
  const { name, params } = useKuvRoute<'SmartStorage' | 'ShoppingList'>();
  const { initialTab, editItem } = params ?? {};
  const tab = initialTab ?? (name === 'ShoppingList' || editItem ? Tab.SHOPPINGLIST : Tab.INVENTORY);
  const { retrieveScanning, isTutorialDue, completeTutorial } = useSmartInventory(macAddress);
  const [isAdding, setIsAdding] = useState(false);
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
  return macAddress ? <SmartStorage key={macAddress} macAddress={macAddress} /> : null;
}

/** The food that isn't stored in any appliance, opened from the home's widget. */
export const SmartInventoryWidgetScreen = () => <SmartStorage macAddress={WIDGET} />;
