import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAuth } from '@/account/AuthProvider';
import { useAppSelector } from '@/app/core/hooks';
import { LanguageContextWrapper } from '@/app/frame/translations/LanguageContext';
import { demoSlice } from '@/appliances/state/demoSlice';
import { lazyScreen } from './lazyScreen';
import { useScreens } from './screens';

const Stack = createNativeStackNavigator();

const DelayedParts = lazyPart(
  'DelayedParts',
  async () => (await import('@/app/frame/delayed/DelayedParts')).DelayedParts,
);

/** Leaves the first screen its time. */
const DELAY_MS = 1000;

/** What stands above the screens of somebody who is in. */
function AfterFirstScreen() {
  const [isTime, setIsTime] = useState(false);
  const { isLoggedIn } = useAuth();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isIn = isLoggedIn || isDemoMode;
  useEffect(() => {
    if (!isIn) return undefined;
    const timer = setTimeout(() => setIsTime(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isIn]);
  return isIn && isTime && <DelayedParts />;
}

/** The navigator with every screen that the subsystems have brought so far. */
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
            options={{ presentation: entry.presentation, gestureEnabled: entry.gestureEnabled }}
          />
        ))}
      </Stack.Navigator>
      <AfterFirstScreen />
    </LanguageContextWrapper>
  );
}
