import { AppState as NativeAppState } from 'react-native';
import type { Foreground } from './types';

/** "inactive" (a phone call, or an open notification list over the app) still counts as active. */
const isActive = (state: string | null | undefined = NativeAppState.currentState) => state !== 'background';

export const appState: Foreground = {
  isActive: () => isActive(),
  subscribe(listener) {
    let wasActive = isActive();
    const subscription = NativeAppState.addEventListener('change', (state) => {
      if (isActive(state) === wasActive) return;
      wasActive = isActive(state);
      listener(wasActive);
    });
    return () => subscription.remove();
  },
};
