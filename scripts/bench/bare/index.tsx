/*
 * Renders a small sign-in form inside the store, gesture, safe-area, sheet and navigation
 * providers, as a yardstick for the start of the real app. A press dispatches `signIn`, which
 * passes through the reducer and then, by way of the middleware, into an RxJS subject. A pipeline
 * on that subject answers with `signedIn`, the reducer sets its flag, and the button's text
 * changes. The input for the password matters to the benchmark, which waits for it to appear.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, type Middleware } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, TextInput } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider, useSelector } from 'react-redux';
import { delay, filter, map, Subject } from 'rxjs';

const actions = new Subject<{ type: string }>();
/**
 * Calls `next` first, so whoever listens to `actions` finds the store already updated by the
 * action it receives.
 */
const follow: Middleware = () => (next) => (action) => {
  const result = next(action);
  actions.next(action as { type: string });
  return result;
};
const store = configureStore({
  reducer: { signedIn: (signedIn = false, { type }) => (type === 'signedIn' ? true : signedIn) },
  middleware: (defaults) => defaults().concat(follow),
});
// A press at 0 ms leads to `signedIn` at about 100 ms. That action comes through `actions` again,
// and the filter drops it, which keeps the pipeline from feeding itself.
actions
  .pipe(
    filter(({ type }) => type === 'signIn'),
    delay(100),
    map(() => ({ type: 'signedIn' })),
  )
  .subscribe(store.dispatch);

function SignIn() {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const signedIn = useSelector((state: { signedIn: boolean }) => state.signedIn);
  return (
    <Animated.View entering={FadeIn}>
      <TextInput aria-label="Email" value={email} onChangeText={setEmail} />
      <TextInput aria-label="Password" value={password} onChangeText={setPassword} secureTextEntry />
      <Pressable role="button" onPress={() => store.dispatch({ type: 'signIn' })}>
        <Text>{signedIn ? 'Welcome' : 'Sign in'}</Text>
      </Pressable>
    </Animated.View>
  );
}

const Stack = createNativeStackNavigator();

/** What the app stands on, with nothing built on it. */
registerRootComponent(() => (
  <Provider store={store}>
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <BottomSheetModalProvider>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="SignIn" component={SignIn} />
            </Stack.Navigator>
          </NavigationContainer>
        </BottomSheetModalProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  </Provider>
));
