/*
 * Draws a list of any item type in a bottom drawer under the More title. The caller owns the
 * visibility and draws each row through renderItem; a request to close comes back through onClose.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { SwipeableBottomDrawer } from '@/_shared/kuv-ui/components/drawers/SwipeableBottomDrawer';
import { translate } from '@/app/core/translate';

interface ApplianceMenuDrawerProps<Item> {
  data: readonly Item[];
  /**
   * Gets the position in data too, so that a row can depend on its place in the list.
   */
  renderItem: (item: Item, index: number) => ReactNode;
  visible: boolean;
  onClose: () => void;
}

export function ApplianceMenuDrawer<Item>({ data, renderItem, visible, onClose }: ApplianceMenuDrawerProps<Item>) {
  return (
    <SwipeableBottomDrawer
      visible={visible}
      closeAction={onClose}
      headerTitle={translate('WASHING_CMD&CTRL.DASHBOARD_MENU.MORE')}
      notUseUC
      isScroll
    >
      <Box marginBottom={26}>
        {data.map((item, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- the rows hold no state
          <View key={`AMD_item_${index}`}>{renderItem(item, index)}</View>
        ))}
      </Box>
    </SwipeableBottomDrawer>
  );
}
