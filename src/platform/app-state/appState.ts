import { AppState as NativeAppState } from 'react-native';
import type { AppState } from './types';

/** "inactive" is a phone call or an open notification list over the app: it goes on. */
const isActive = (state: string | null | undefined = NativeAppState.currentState) => state !== 'background';

export const appState: AppState = {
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
