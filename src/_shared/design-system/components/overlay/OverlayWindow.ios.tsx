import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { TapShield } from '../taps/TapShield';
import { InSight } from './InSight';
import type { OverlayWindowProps } from './OverlayWindow';
import { InWindow } from './windows';

/**
 * iOS shows one modal window at a time: a message on top of an open sheet would never appear. This layer has no such
 * limit. It also covers system dialogs, so close it before opening the camera or the photo library.
 */
export const OverlayWindow = ({ onClose, accessibilityLabel, children }: OverlayWindowProps) => (
  <InSight>
    <FullWindowOverlay>
      <View
        accessibilityViewIsModal
        accessibilityLabel={accessibilityLabel}
        onAccessibilityEscape={onClose}
        style={StyleSheet.absoluteFill}
      >
        <InWindow>{children}</InWindow>
      </View>
      <TapShield />
    </FullWindowOverlay>
  </InSight>
);
