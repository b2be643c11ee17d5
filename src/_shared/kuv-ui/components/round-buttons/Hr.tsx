import { View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** A line across the page. */
export const Hr = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ width: '100%', height: 1, backgroundColor: colors.silver }, style]} />
);
