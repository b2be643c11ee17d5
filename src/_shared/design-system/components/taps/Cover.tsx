import { Platform, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { noteTap } from './recent';

interface CoverProps {
  onPress?: () => void;
  /** By default it covers the whole parent. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

// On Android, gestures such as a slider's go through a view without any background.
const BARELY_THERE = '#00000001';

/** A transparent layer that takes all presses. Keyboards and screen readers get past it. */
export const Cover = ({ onPress, style = StyleSheet.absoluteFill, testID }: CoverProps) => (
  <Pressable
    aria-hidden
    accessible={false}
    // With -1 a browser's dialog would give it the focus when it opens, and Enter would press it.
    tabIndex={Platform.OS === 'web' ? (null as never) : -1}
    testID={testID}
    onPress={(event) => {
      if (!onPress) return;
      noteTap(event);
      onPress();
    }}
    style={[{ position: 'absolute', cursor: 'auto', backgroundColor: BARELY_THERE }, style]}
  />
);
