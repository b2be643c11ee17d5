import type { ReactNode } from 'react';
import { experimental_LayoutConformance as LayoutConformance } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/**
 * Fills a window and passes touches on to the gesture handlers, before anything inside scrolls. Inside it phones lay
 * pages out by CSS's rules, as browsers do, without the old errors that React Native keeps by default.
 */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <LayoutConformance mode="strict">
    <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
  </LayoutConformance>
);
