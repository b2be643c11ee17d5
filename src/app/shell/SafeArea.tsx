import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { WindowInsetsContext } from '@/_shared/design-system/components/overlay/windows';

/** On an iPad the app may be a window with the system's buttons in its corner. */
const options = Platform.OS === 'ios' && Platform.isPad ? ({ cornerAdaptation: 'vertical' } as const) : undefined;

function BelowCorners({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets(options);
  return (
    <WindowInsetsContext value={insets}>
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    </WindowInsetsContext>
  );
}

/** Tells pages which edges they have to keep clear. Without the first measures they would be empty for a moment. */
export const SafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <BelowCorners>{children}</BelowCorners>
  </SafeAreaProvider>
);
