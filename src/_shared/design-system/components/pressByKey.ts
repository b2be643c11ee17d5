import { Platform, type AccessibilityRole, type ViewProps } from 'react-native';

type KeyProps = Pick<ViewProps, 'onKeyDown' | 'onKeyDownCapture'>;

/**
 * Browsers press only real buttons by key. This adds Enter for links, and the space bar for switches, checkboxes and the
 * like. A held key presses once, as a held finger does, and never what has got the focus in the meantime.
 */
export function pressByKey(role: AccessibilityRole | undefined, onPress: () => void): KeyProps {
  if (Platform.OS !== 'web' || !role) return {};
  const missing = role === 'link' ? 'Enter' : role !== 'button' && ' ';
  return {
    onKeyDownCapture(event) {
      const { key, repeat } = event.nativeEvent;
      if (!repeat || (key !== 'Enter' && key !== ' ')) return;
      event.preventDefault();
      event.stopPropagation();
    },
    onKeyDown(event) {
      if (event.nativeEvent.key !== missing) return;
      event.preventDefault();
      onPress();
    },
  };
}
