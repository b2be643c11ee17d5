import { BackHandler } from 'react-native';

/** Closes the app as the back key does. */
export const ExitApp = { exitApp: () => BackHandler.exitApp() };
