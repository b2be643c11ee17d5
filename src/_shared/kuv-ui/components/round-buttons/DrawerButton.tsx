/*
 * Builds a pressable menu row by putting a DrawerRow inside a Btn, which receives the press. The
 * title is a key that goes through `translate` first. Both badges are children of the row, so they
 * stand after its text.
 */
import { StyleSheet } from 'react-native';
import { translate } from '@/app/core/translate';
import { DrawerRow, type DrawerIcon } from '../rows/DrawerRow';
import { Btn } from '../text-buttons/Btn';
import { CounterBadge } from '../visuals/CounterBadge';
import { KitBadge } from '../visuals/KitBadge';

interface DrawerButtonProps {
  icon?: DrawerIcon;
  /** The key of its text. */
  title: string;
  onPress?: () => void;
  /** Draws the line under the row. */
  isLastItem?: boolean;
  showBadgeNew?: boolean;
  /**
   * Zero draws no badge, just like undefined: `!!` turns it into false, whereas a bare 0 would
   * itself be rendered as a child.
   */
  badgeCounterValue?: number;
  testID?: string;
}

/** A row of an appliance's menu. */
export const DrawerButton = ({ icon, title, onPress, isLastItem, testID, ...marks }: DrawerButtonProps) => (
  <Btn onPress={onPress} style={styles.button} testID={testID}>
    <DrawerRow icon={icon} text={translate(title)} hasLine={isLastItem}>
      {marks.showBadgeNew && <KitBadge label={translate('GLOBALS.GENERAL.NEW').toLocaleUpperCase()} />}
      {!!marks.badgeCounterValue && <CounterBadge value={marks.badgeCounterValue} />}
    </DrawerRow>
  </Btn>
);

const styles = StyleSheet.create({ button: { height: 70, marginVertical: 0 } });
