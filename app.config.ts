import type { ConfigContext } from 'expo/config';

const androidGoogleMapsApiKey = process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY;

/** Adds to app.json what is a setting. */
export default ({ config }: ConfigContext) => ({
  ...config,
  plugins: [...(config.plugins ?? []), ['react-native-maps', { androidGoogleMapsApiKey }]],
});
