/*
 * Shows an upper-case label followed by a plus icon, and calls the given function when pressed.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconText } from '@/_shared/kuv-ui/components/visuals/IconText';

/** A button at the end of a tab's title. */
export const AddButton = ({ label, onPress, testID }: { label: string; onPress: () => void; testID: string }) => (
  <CustomPressable onPress={onPress} testID={testID} style={styles.button}>
    <IconText
      iconName="add-circle"
      iconRightPosition
      title={label.toUpperCase()}
      iconStyle={styles.icon}
      textStyle={styles.label}
    />
  </CustomPressable>
);

/**
 * The minimum height keeps the area for pressing taller than the icon of 28. The margin is at the
 * icon's start, which is the side towards the label.
 */
const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center' },
  icon: { fontSize: 28, color: colors.veniceBlu, marginStart: 4 },
  label: { color: colors.veniceBlu, fontWeight: 'bold' },
});
