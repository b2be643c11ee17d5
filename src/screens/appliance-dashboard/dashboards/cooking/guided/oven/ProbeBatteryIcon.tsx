/*
 * Draws a probe's battery level as an icon, leaving the choice of the glyph to the shared rule for
 * percentages.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconChar } from '@/_shared/kuv-ui/components/visuals/IconChar';
import { batteryGlyph } from '../model/batteryGlyph';

interface ProbeBatteryIconProps {
  /** Percent. */
  battery?: number | string;
  style?: StyleProp<TextStyle>;
}

/**
 * The caller's style comes last, so it can replace the default size and colour.
 */
export const ProbeBatteryIcon = ({ battery, style }: ProbeBatteryIconProps) => (
  <IconChar iconName={batteryGlyph(battery)} style={[{ fontSize: 32, color: colors.mineShaft }, style]} />
);
