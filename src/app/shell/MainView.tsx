import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { TapShield } from '@/_shared/design-system/components/taps/TapShield';
import { useAuth } from '@/account/session/AuthProvider';
import { useAppSelector } from '@/app/core/hooks';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { LanguageContextWrapper } from '@/app/frame/translations/LanguageContext';
import { lazyScreen } from './lazyScreen';
import { useScreens } from './screens';

const Stack = createNativeStackNavigator();

const DelayedParts = lazyPart(
  'DelayedParts',
  async () => (await import('@/session/delayed/DelayedParts')).DelayedParts,
);

/** Overlays above the screens, for signed-in people and the demo. */
const AfterFirstScreen = () => useAppSelector(sessionSlice.selectors.isHomeShown) && <DelayedParts />;

/**
 * iOS shows a modal route, and what is opened from there, above the app's root view, so the `TapShield` there doesn't
 * cover them.
 */
const withOwnShield = ({ children }: { children: ReactNode }) => (
  <>
    {children}
    <TapShield />
  </>
);

/** The navigator with all screens that are registered so far. */
export function MainView() {
  const { initialRouteName } = useAuth();
  return (
    <LanguageContextWrapper>
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={{ headerShown: false, animation: 'default' }}>
        {Object.entries(useScreens()).map(([name, entry]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={lazyScreen(entry)}
            layout={Platform.OS === 'ios' ? withOwnShield : undefined}
            options={{
              presentation: entry.presentation,
              gestureEnabled: entry.gestureEnabled,
              animation: entry.animation ?? 'default',
            }}
          />
        ))}
      </Stack.Navigator>
      <AfterFirstScreen />
    </LanguageContextWrapper>
  );
}
