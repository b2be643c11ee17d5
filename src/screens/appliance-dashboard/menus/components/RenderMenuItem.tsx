/*
 * Turns a menu entry into a drawer row with its icon, badges and a test ID made from its path,
 * such as more-SmartCheckUp.
 */
import { View } from 'react-native';
import { DrawerButton } from '@/_shared/kuv-ui/components/round-buttons/DrawerButton';
import { MenuDot } from '../../frame/components/MenuDot';
import { MenuIconView } from '../../frame/components/MenuIconView';
import type { MenuDrawerItem } from '../model/MenuDrawerItem';

interface RenderMenuItemProps {
  item: MenuDrawerItem;
  onPress: (item: MenuDrawerItem) => void;
  /** Draws the line under the row. */
  isLastItem: boolean;
}

/**
 * An absent showBadgeNew becomes false, whereas an absent count stays undefined. The title is
 * passed on as its text key, not translated here.
 */
export const RenderMenuItem = ({ item, onPress, isLastItem }: RenderMenuItemProps) => (
  <DrawerButton
    icon={
      <View>
        <MenuIconView icon={item.icon} size="md" />
        {item.withDot && <MenuDot />}
      </View>
    }
    title={item.title}
    badgeCounterValue={item.badgeCounterValue}
    showBadgeNew={item.showBadgeNew ?? false}
    isLastItem={isLastItem}
    onPress={() => onPress(item)}
    testID={`more-${item.path}`}
  />
);
