import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useAuth } from '@/account/AuthProvider';
import { LanguageContextWrapper } from '@/app/frame/translations/LanguageContext';
import { lazyScreen } from './lazyScreen';
import { useScreens } from './screens';

const Stack = createNativeStackNavigator();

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
    </LanguageContextWrapper>
  );
}
