import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayWindowProps } from './OverlayWindow';

/**
 * iOS shows one modal window at a time: a message that comes while a sheet is open would never be seen. This layer takes
 * any number. It lies above system dialogs too, so close it before you open the camera or the photos.
 */
export const OverlayWindow = ({ onClose, accessibilityLabel, children }: OverlayWindowProps) => (
  <FullWindowOverlay>
    <View
      accessibilityViewIsModal
      accessibilityLabel={accessibilityLabel}
      onAccessibilityEscape={onClose}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  </FullWindowOverlay>
);
