import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAuth } from '@/account/AuthProvider';
import { useAppSelector } from '@/app/core/hooks';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { LanguageContextWrapper } from '@/app/frame/translations/LanguageContext';
import { lazyScreen } from './lazyScreen';
import { useScreens } from './screens';

const Stack = createNativeStackNavigator();

const DelayedParts = lazyPart(
  'DelayedParts',
  async () => (await import('@/app/frame/delayed/DelayedParts')).DelayedParts,
);

/** What stands above the screens of somebody who is in. */
const AfterFirstScreen = () => useAppSelector(sessionSlice.selectors.isHomeShown) && <DelayedParts />;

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
