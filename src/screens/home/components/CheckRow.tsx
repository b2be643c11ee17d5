/*
 * Renders one option of a single choice as a radio row, with bold text and a check mark when it is
 * chosen. It keeps no state: the parent passes isChosen and changes it in response to onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';

interface CheckRowProps {
  label: string;
  /** Follows the label. */
  note?: ReactNode;
  isChosen: boolean;
  isLast: boolean;
  /**
   * A minimum, so a label that wraps can make the row taller.
   */
  height: number;
  checkColor: string;
  onPress: () => void;
}

/** One choice in a drawer. */
export const CheckRow = ({ label, note, isChosen, isLast, height, checkColor, onPress }: CheckRowProps) => (
  <CustomPressable
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    onPress={onPress}
    style={[styles.row, { minHeight: height }, !isLast && styles.divided]}
  >
    <View style={styles.text}>
      <Typography variant={isChosen ? 'body_md_bold' : 'body_md_regular'}>
        {label} {note}
      </Typography>
    </View>
    {isChosen && <IconMonochrome name="icon.common.check" color={checkColor} />}
  </CustomPressable>
);

/**
 * The text takes the free width, which keeps the check at the row's end. The divider is black at
 * about 10% opacity (1A is 26 of 255).
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: '#0000001A' },
});
