/*
 * Makes a pressable menu row 70 high by placing a DrawerRow in a Btn. The title is shown as given,
 * without translation, and is also the accessible name. `style` goes to the Btn, not to the text.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Btn } from '../text-buttons/Btn';
import { DrawerRow, type DrawerIcon } from './DrawerRow';

interface DrawerItemProps {
  title: string;
  icon?: DrawerIcon;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of a menu, with a line under it. */
export const DrawerItem = ({ title, icon, onPress, style }: DrawerItemProps) => (
  <Btn onPress={onPress} accessibilityLabel={title} style={[styles.row, style]}>
    <DrawerRow icon={icon} text={title} hasLine textStyle={styles.title} />
  </Btn>
);

const styles = StyleSheet.create({ row: { height: 70, marginVertical: 0 }, title: { color: colors.tundora } });
