import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { noteTap } from './recent';

interface CoverProps {
  onPress?: () => void;
  /** By default it covers the whole parent. */
  style?: StyleProp<ViewStyle>;
}

/** A transparent layer that takes all presses. Keyboards and screen readers get past it. */
export const Cover = ({ onPress, style = StyleSheet.absoluteFill }: CoverProps) => (
  <Pressable
    aria-hidden
    accessible={false}
    tabIndex={-1}
    onPress={(event) => {
      if (!onPress) return;
      noteTap(event);
      onPress();
    }}
    style={[{ position: 'absolute', cursor: 'auto' }, style]}
  />
);
