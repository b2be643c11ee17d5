import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAuth } from '@/account/session/AuthProvider';
import { useAppSelector } from '@/app/core/hooks';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { LanguageContextWrapper } from '@/app/frame/translations/LanguageContext';
import { lazyScreen } from './lazyScreen';
import { pageLayout } from './pageLayout';
import { useScreens } from './screens';

const Stack = createNativeStackNavigator();

const DelayedParts = lazyPart(
  'DelayedParts',
  async () => (await import('@/session/delayed/DelayedParts')).DelayedParts,
);

/** Overlays above the screens, for signed-in people and the demo. */
const AfterFirstScreen = () => useAppSelector(sessionSlice.selectors.isHomeShown) && <DelayedParts />;

/** Where a page leaves it open. */
const pageOptions = {
  headerShown: false,
  animation: 'default',
  // Only from the edge. By default a finger that moves to the right anywhere leaves the page, also one that steers.
  fullScreenGestureEnabled: false,
  // Named by all: once a page has another colour, Android takes white for those that name none.
  statusBarStyle: 'dark',
} as const;

/** The navigator with all screens that are registered so far. */
export function MainView() {
  const { initialRouteName } = useAuth();
  return (
    <LanguageContextWrapper>
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={pageOptions}>
        {Object.entries(useScreens()).map(([name, entry]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={lazyScreen(entry)}
            layout={pageLayout}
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
