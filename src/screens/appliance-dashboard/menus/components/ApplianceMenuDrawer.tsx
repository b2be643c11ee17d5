import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwipeableBottomDrawer } from '@/_shared/kuv-ui/components/drawers/SwipeableBottomDrawer';
import { translate } from '@/app/core/translate';

interface ApplianceMenuDrawerProps<Item> {
  data: readonly Item[];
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
      <View style={styles.list}>
        {data.map((item, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- the rows hold no state
          <View key={`AMD_item_${index}`}>{renderItem(item, index)}</View>
        ))}
      </View>
    </SwipeableBottomDrawer>
  );
}

// The drawer brings the margins at the sides.
const styles = StyleSheet.create({ list: { marginBottom: 26 } });
