import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { isMainThread } from 'node:worker_threads';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withProjectBuildGradle,
} from 'expo/config-plugins';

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

/**
 * For texts of another size or weight, all in another size, or a remote control that connects, Android would make the
 * window anew: at the home, without what was typed.
 */
const withSizes = (config: ExpoConfig) =>
  withAndroidManifest(config, (manifest) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    activity.$['android:configChanges'] += '|fontScale|density|fontWeightAdjustment|navigation';
    return manifest;
  });

/** What a phone or tablet can do without. Otherwise Google Play would hide the app from those that lack it. */
const DISPENSABLE = ['camera', 'camera.autofocus', 'screen.portrait'];

const withAnyTablet = (config: ExpoConfig) =>
  withAndroidManifest(config, (manifest) => {
    const features = DISPENSABLE.map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' as const },
    }));
    manifest.modResults.manifest['uses-feature'] = [
      ...(manifest.modResults.manifest['uses-feature'] ?? []),
      ...features,
    ];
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

const gradleSettings = {
  /** Android's key-value storage takes 6 MB by default. Once it's full, all cached responses are deleted. */
  AsyncStorage_db_size_in_MB: '50',
  /** With the usual 2 GB the optimising of a release tends to run out of memory. */
  'org.gradle.jvmargs': '-Xmx4096m -XX:MaxMetaspaceSize=1024m',
};

const withGradleSettings = (config: ExpoConfig) =>
  withGradleProperties(config, (gradle) => {
    const others = gradle.modResults.filter((line) => line.type !== 'property' || !(line.key in gradleSettings));
    const own = Object.entries(gradleSettings).map(([key, value]) => ({ type: 'property' as const, key, value }));
    gradle.modResults = [...others, ...own];
    return gradle;
  });

/**
 * The folders from which react-native-share may give files to other apps, in place of its own list. That one lacks the
 * documents, among which photos are kept: they would be missing from what is shared, without an error.
 */
const SHARED_FOLDERS = `<?xml version="1.0" encoding="utf-8"?>
<paths>
  <files-path name="documents" path="." />
  <cache-path name="cache" path="." />
</paths>
`;

const withSharedFolders = (config: ExpoConfig) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const folder = `${project.modRequest.platformProjectRoot}/app/src/main/res/xml`;
      mkdirSync(folder, { recursive: true });
      writeFileSync(`${folder}/share_download_paths.xml`, SHARED_FOLDERS);
      return project;
    },
  ]);

const ON_CREATE = 'override fun onCreate(savedInstanceState: Bundle?) {';

/**
 * Android makes a window anew with the request that made it first, whose link or push message would then be opened again.
 * A link that comes with such a window is lost, as React Native doesn't run yet.
 */
const OPENED_ONCE = `override fun onNewIntent(intent: android.content.Intent) {
    val app = application as com.facebook.react.ReactApplication
    if (app.reactHost?.currentReactContext == null) setIntent(intent)
    super.onNewIntent(intent)
  }

  ${ON_CREATE}
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) {
      intent.data = null
      intent.removeExtra("google.message_id")
    }`;

const withOpenedOnce = (config: ExpoConfig) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    if (!contents.includes(ON_CREATE)) throw new Error('The main activity has another onCreate');
    activity.modResults.contents = contents.replace(ON_CREATE, OPENED_ONCE);
    return activity;
  });

/** They are built in: a release without them could only be put right by another one. */
const neededByAll = ['EXPO_PUBLIC_CLOUD_URL', 'EXPO_PUBLIC_CRM_URL'];
const neededByPhones = [...neededByAll, 'EXPO_PUBLIC_LINK_URL', 'EXPO_PUBLIC_APPLE_STORE_ID'];

function checkRelease({ config: { version }, projectRoot }: ConfigContext) {
  // Expo's workers read this file too, without the command's arguments.
  if (process.env.EXPO_PUBLIC_KUV_ENV !== 'prd' || !isMainThread) return;
  const missing = (process.argv.includes('web') ? neededByAll : neededByPhones).filter((name) => !process.env[name]);
  if (missing.length > 0) throw new Error(`A release needs ${missing.join(', ')}: see README.md`);
  const identity = `${projectRoot}/src/generated/identity.ts`;
  if (!existsSync(identity) || !readFileSync(identity, 'utf8').includes(`"${version}"`))
    throw new Error("The app doesn't know the version in app.json yet. First run: npm run generate");
}

const {
  EXPO_PUBLIC_ANDROID_MAPS_KEY: androidGoogleMapsApiKey,
  EXPO_PUBLIC_LINK_URL: linkUrl,
  KUV_APPLE_TEAM: appleTeamId,
  KUV_GOOGLE_SERVICES: googleServicesFile,
} = process.env;
const buildNumber = process.env.KUV_BUILD_NUMBER || '1';

/** The links that open the app. */
const { hostname: host } = new URL(linkUrl || 'https://app.kuv.example');
const associatedDomains = [`applinks:${host}`];
const intentFilters = [
  { action: 'VIEW', autoVerify: true, data: [{ scheme: 'https', host }], category: ['BROWSABLE', 'DEFAULT'] },
];

/** Adds to app.json what is a setting, and what only code can change in the phones' projects. */
export default (context: ConfigContext) => {
  checkRelease(context);
  const { config } = context;
  const settings = {
    ...config,
    ios: { ...config.ios, buildNumber, associatedDomains, ...(appleTeamId && { appleTeamId }) },
    android: {
      ...config.android,
      versionCode: Number(buildNumber),
      intentFilters,
      ...(googleServicesFile && { googleServicesFile }),
    },
    plugins: [...(config.plugins ?? []), ['react-native-maps', { androidGoogleMapsApiKey }]],
  } as ExpoConfig;
  const changes = [
    withBackgroundWork,
    withSizes,
    withAnyTablet,
    withSameSdk,
    withOpenedOnce,
    withGradleSettings,
    withSharedFolders,
  ];
  return changes.reduce((changed, change) => change(changed), settings);
};
