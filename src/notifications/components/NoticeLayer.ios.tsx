import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** By default VoiceOver reads nothing but such a window. */
const besidesThePage = { unstable_accessibilityContainerViewIsModal: false };

/** A separate window, so that it's also above open sheets and dialogs. */
export const NoticeLayer = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay {...besidesThePage}>
    <View style={styles.layer}>{children}</View>
  </FullWindowOverlay>
);

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
