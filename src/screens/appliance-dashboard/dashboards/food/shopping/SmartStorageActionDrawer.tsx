/*
 * Offers the ways to add food or bottles, and to scan food out, as rows of a bottom sheet. The
 * rows come from two tables, one for food and one for bottles, and a local flag selects between
 * them. Rows that lead to another page close the drawer first. What is offered depends on the
 * scanning configuration and on whether the inventory belongs to an appliance.
 */
import { useEffect, useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useApplianceSection } from '@/appliances/hooks/useApplianceSection';
import { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { FoodItems, Wine } from '@/generated/icons/food';
import { BarCodeCheckIn, BarCodeCheckOut } from '@/generated/icons/refrigerator';
import { configSlice } from '@/services/configuration/state/configSlice';
import { ActionType } from '../model/inventoryActions';
import { WIDGET, type OfInventory } from '../model/inventoryKey';

const { actions, selectors } = configSlice;
/**
 * Called without its object from here on, so `navigate` must not rely on `this`.
 */
const { navigate } = NavigationService;

type SmartStorageActionDrawerProps = OfInventory<{ isVisible: boolean; closeAction: () => void }>;

/** The drawer with the ways to add food to an inventory, or to remove it by barcode. */
export function SmartStorageActionDrawer({ macAddress, isVisible, closeAction }: SmartStorageActionDrawerProps) {
  const dispatch = useAppDispatch();
  const barcodeAvailable = useAppSelector(selectors.getSmartInventoryBarcodeScanning);
  const barcodeInventoryAvailable = useAppSelector(selectors.getInventoryBarcodeScanning);
  const { search } = useApplianceSection();
  const [isBottleView, setIsBottleView] = useState(false);
  // Runs on mount, even while the drawer is hidden, so the answer can be there before it opens.
  // `void` keeps the effect from returning the dispatch result, which React would take for a
  // cleanup function.
  useEffect(() => void dispatch(actions.retrieveSmartInventoryBarcodeScanningConfig()), [dispatch]);

  // `WIDGET` stands in the address's place for the inventory that belongs to no appliance.
  const isOfAppliance = macAddress !== WIDGET;
  // The first flag allows scanning everywhere, the second only for an appliance. With just the
  // second one set, an appliance gets the scan rows and the widget doesn't.
  const canScan = Boolean(barcodeAvailable || (isOfAppliance && barcodeInventoryAvailable));
  // Passed on to the bottle page with both ways of adding a bottle.
  const originScreen = isOfAppliance ? Screen.SmartStorage : Screen.HubSmartInventoryWidget;

  // The view is reset along with closing, because the flag outlives a hidden sheet; otherwise the
  // next opening would start with the bottle rows.
  function close() {
    setIsBottleView(false);
    closeAction();
  }
  // Returns a handler instead of acting at once, so it can be called while rendering. The drawer
  // is closed before the other page opens.
  const leaveFor = (open: () => void) => () => {
    close();
    open();
  };
  const scan = (action: ActionType) => leaveFor(() => navigate('SmartInventoryItemScan', { macAddress, action }));
  const addByHand = leaveFor(() => navigate('SmartInventoryAddItem', { macAddress }));
  const addKnown = leaveFor(() => navigate('FoodItemEditor'));
  const addBottle = leaveFor(() => navigate(Screen.AddBottle, { originScreen }));
  const typeBottle = leaveFor(() => navigate(Screen.AddBottle, { originScreen, isByHand: true }));
  // With a wine scan section, the row keeps the drawer open and swaps its rows for the bottle
  // choices. Otherwise there is nothing to choose, and it goes straight to the bottle page.
  const chooseBottle =
    isOfAppliance && search(SECTION_ENUM.INVENTORY_WINE_SCAN) ? () => setIsBottleView(true) : addBottle;

  // The name is part of the translation keys and the test id: SCAN_IN gives
  // `REF.SMART_STORAGE.ADD.SCAN_IN.TITLE` and `add-SCAN_IN`. Renaming a row therefore needs new
  // translations. A row that isn't offered stays in the table and is hidden through `isVisible`.
  const foodRows = [
    { name: 'SCAN_IN', icon: BarCodeCheckIn, onPress: scan(ActionType.ADD_ACTION), isOffered: canScan },
    { name: 'KNOWN_FOOD', icon: FoodItems, onPress: addKnown, isOffered: isOfAppliance },
    { name: 'BY_HAND', icon: 'icon.common.edit', onPress: addByHand, isOffered: true },
    { name: 'BOTTLE', icon: Wine, onPress: chooseBottle, isOffered: true },
    { name: 'SCAN_OUT', icon: BarCodeCheckOut, onPress: scan(ActionType.REMOVE_ACTION), isOffered: canScan },
  ] as const;
  // The two rows open the same page and differ in `isByHand`, which is set only for typing.
  const bottleRows = [
    { name: 'SCAN_LABEL', icon: Wine, onPress: addBottle, isOffered: true },
    { name: 'BOTTLE_BY_HAND', icon: 'icon.common.edit', onPress: typeBottle, isOffered: true },
  ] as const;

  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      title={translate(isBottleView ? 'REF.SMART_STORAGE.ADD.BOTTLE.TITLE' : 'GLOBALS.GENERAL.ADD_ITEMS')}
      onClose={close}
    >
      <List.Item>
        {(isBottleView ? bottleRows : foodRows).map(({ name, icon, onPress, isOffered }) => (
          <Item.Semantic
            key={name}
            isVisible={isOffered}
            interactionType="navigation"
            title={translate(`REF.SMART_STORAGE.ADD.${name}.TITLE`)}
            description={translate(`REF.SMART_STORAGE.ADD.${name}.DESCRIPTION`)}
            leadingIcon={{ iconMonochromeName: icon }}
            onPress={onPress}
            testID={`add-${name}`}
          />
        ))}
      </List.Item>
    </BottomSheet.Standard>
  );
}
