/*
 * Draws the check icon at 60 percent of its small size; the transform leaves its layout space
 * unscaled.
 */
import { View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';

export const CheckMark = ({ color }: { color: string }) => (
  <View style={{ transform: [{ scale: 0.6 }] }}>
    <IconMonochrome name="icon.common.check" size="sm" color={color} />
  </View>
);
