import { Platform, type AccessibilityRole, type PressableProps } from 'react-native';

/** In a browser the space bar already presses buttons natively. This adds it for switches, checkboxes and the like. */
export function pressBySpace(role: AccessibilityRole | undefined, onPress: () => void): PressableProps {
  if (Platform.OS !== 'web' || !role || role === 'button' || role === 'link') return {};
  return {
    onKeyDown(event) {
      if (event.nativeEvent.key !== ' ') return;
      event.preventDefault();
      onPress();
    },
  };
}
