import type { ConfigContext, ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withProjectBuildGradle } from 'expo/config-plugins';

/** The service that keeps the app awake while a probe cooks. Android wants its type and its permission to match. */
const withBackgroundWork = (config: ExpoConfig) =>
  withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    const service = {
      'android:name': 'com.asterinet.react.bgactions.RNBackgroundActionsTask',
      'android:foregroundServiceType': 'connectedDevice',
      'android:exported': 'false',
    } as const;
    application.service = [...(application.service ?? []), { $: service }];
    return manifest;
  });

/** Some libraries are compiled for an older system than React Native accepts, which a release build refuses. */
const SAME_SDK = `
subprojects { library ->
  library.plugins.withId('com.android.library') {
    library.androidComponents.finalizeDsl { android -> android.compileSdk = rootProject.ext.compileSdkVersion }
  }
}
`;

const withSameSdk = (config: ExpoConfig) =>
  withProjectBuildGradle(config, (gradle) => {
    gradle.modResults.contents += SAME_SDK;
    return gradle;
  });

const {
  EXPO_PUBLIC_ANDROID_MAPS_KEY: androidGoogleMapsApiKey,
  KUV_BUILD_NUMBER: buildNumber = '1',
  KUV_GOOGLE_SERVICES: googleServicesFile,
} = process.env;

/** Adds to app.json what is a setting, and what only code can change in the phones' projects. */
export default ({ config }: ConfigContext) => {
  const settings = {
    ...config,
    ios: { ...config.ios, buildNumber },
    android: { ...config.android, versionCode: Number(buildNumber), ...(googleServicesFile && { googleServicesFile }) },
    plugins: [...(config.plugins ?? []), ['react-native-maps', { androidGoogleMapsApiKey }]],
  } as ExpoConfig;
  return withSameSdk(withBackgroundWork(settings));
};
