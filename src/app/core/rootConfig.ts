import { identity } from '@/generated/identity';

/** An address from the environment, or else the usual one, to which a path can be added. */
const baseOf = (given: string | undefined, usual: string) => (given || usual).replace(/\/+$/, '');

/**
 * The build-time configuration. Addresses come from the environment, so that a production build and the local
 * cloud differ in nothing else; no key stands in the source.
 */
const cloud = baseOf(
  // The page of a served build, or of a test, names the local cloud that was started with it.
  (globalThis as { KUV_CLOUD_URL?: string }).KUV_CLOUD_URL ?? process.env.EXPO_PUBLIC_CLOUD_URL,
  'http://127.0.0.1:4010',
);
const cachedCloud = baseOf(process.env.EXPO_PUBLIC_CLOUD_CACHED_URL, cloud);

export const env = {
  KUV_ENV: process.env.EXPO_PUBLIC_KUV_ENV || 'dev',
  API_URL: `${cloud}/api/`,
  API_URL_CACHED: `${cachedCloud}/api/`,
  /** Any response from this address means that the phone is back on a network from which the cloud can be reached. */
  PING_URL: process.env.EXPO_PUBLIC_PING_URL || `${cloud}/api/enrollment/ping`,
  /** The CRM, where the person's account lies. */
  CRM_URL: `${baseOf(process.env.EXPO_PUBLIC_CRM_URL, `${cloud}/crm`)}/`,
  /** The prefix of the addresses of the content management system's pictures. */
  CMS_IMAGE_URL: baseOf(process.env.EXPO_PUBLIC_CMS_IMAGE_URL, cloud),
  /** The sites of the two shops. */
  ACCESSORY_SHOP_URL: baseOf(process.env.EXPO_PUBLIC_ACCESSORY_SHOP_URL, 'https://accessories.kuv.example'),
  COFFEE_SHOP_URL: baseOf(process.env.EXPO_PUBLIC_COFFEE_SHOP_URL, 'https://coffee.kuv.example'),
  /** The wine service's own shop. */
  WINE_SHOP_URL: baseOf(process.env.EXPO_PUBLIC_WINE_SHOP_URL, 'https://wines.kuv.example'),
  /** The wine service's address for visitors whom the app has sent, up to its query. Used in production only. */
  WINE_TRACKING_URL: process.env.EXPO_PUBLIC_WINE_TRACKING_URL ?? '',
  /** MQTT over WebSocket. */
  MQTT_URL: process.env.EXPO_PUBLIC_MQTT_URL || `${cloud.replace(/^http/, 'ws')}/mqtt`,
  /** Where a browser finds simulated radios and appliances. Only the local cloud has them. */
  NEARBY_URL:
    process.env.EXPO_PUBLIC_NEARBY_URL || (cloud.startsWith('http:') ? `${cloud.replace('http', 'ws')}/nearby` : ''),
  /** Gives a signed-in person the keys of the cloud's file storage. */
  IDENTITY_POOL_URL: process.env.EXPO_PUBLIC_IDENTITY_POOL_URL || `${cloud}/identity-pool`,
  /** The bucket of that storage into which people send their logs. */
  LOGS_URL: baseOf(process.env.EXPO_PUBLIC_LOGS_URL, `${cloud}/storage/kuv-logs`),
  /** The prefix of the API key for requests without session tokens; the client's name completes it. */
  API_KEY: process.env.EXPO_PUBLIC_API_KEY ?? '',
  /** Where product analytics go. Without both nothing is reported. */
  ANALYTICS_URL: process.env.EXPO_PUBLIC_ANALYTICS_URL ?? '',
  ANALYTICS_TOKEN: process.env.EXPO_PUBLIC_ANALYTICS_TOKEN ?? '',
  /** The page whose addresses open the app; in a browser the app's own. */
  LINK_URL: baseOf(process.env.EXPO_PUBLIC_LINK_URL, globalThis.location?.origin ?? 'https://app.kuv.example'),
};

export const rootConfig = {
  /** That of `app.json`. */
  appVersion: identity.version,
  /** Names the app to the in-app feedback service. */
  usabillaId: process.env.EXPO_PUBLIC_USABILLA_ID ?? '',
  /** What the two stores know the app by. */
  GOOGLE_PACKAGE_NAME: identity.androidPackage,
  APPLE_STORE_ID: process.env.EXPO_PUBLIC_APPLE_STORE_ID ?? '',
  /** The base address of the maker's downloadable contents. Animations lie in its folder `animations`. */
  CLOUDFRONT: `${baseOf(process.env.EXPO_PUBLIC_CLOUDFRONT, `${cloud}/assets`)}/`,
  /** Where a build has animations of its own. This one draws them. */
  lottieAssetsFolder: '',
  /**
   * Where the apps for older appliances are found: those of three brands, and that of the group. These have to begin with
   * `https:`, as phones say of a store's own kind of address that nothing can open it.
   */
  SELDOR_ANDROID: process.env.EXPO_PUBLIC_SELDOR_ANDROID || 'https://apps.kuv.example/android/seldor',
  SELDOR_IOS: process.env.EXPO_PUBLIC_SELDOR_IOS || 'https://apps.kuv.example/ios/seldor',
  TOMBAL_ANDROID: process.env.EXPO_PUBLIC_TOMBAL_ANDROID || 'https://apps.kuv.example/android/tombal',
  TOMBAL_IOS: process.env.EXPO_PUBLIC_TOMBAL_IOS || 'https://apps.kuv.example/ios/tombal',
  DARVEL_NO_ANDROID: process.env.EXPO_PUBLIC_DARVEL_NO_ANDROID || 'https://apps.kuv.example/android/darvel',
  DARVEL_NO_IOS: process.env.EXPO_PUBLIC_DARVEL_NO_IOS || 'https://apps.kuv.example/ios/darvel',
  JXB_ANDROID_APP_STORE: process.env.EXPO_PUBLIC_JXB_ANDROID_APP_STORE || 'https://apps.kuv.example/android/jxb',
  JXB_IOS_APP_STORE: process.env.EXPO_PUBLIC_JXB_IOS_APP_STORE || 'https://apps.kuv.example/ios/jxb',
  /** The messaging service's address for chats, and the assistant's number there. */
  CLICK_TO_CHAT_URL: baseOf(process.env.EXPO_PUBLIC_CLICK_TO_CHAT_URL, 'https://chat.kuv.example'),
  ENROLLMENT_WA_PHONE_NUMBER: process.env.EXPO_PUBLIC_ENROLLMENT_WA_PHONE_NUMBER || '447700900123',
  /** The build for phones that lack the usual location services. */
  isHuawei: process.env.EXPO_PUBLIC_IS_HUAWEI === 'true',
  /** Takes the probe out of what ovens offer. */
  disableOvenProbe: false,
  /** Recipes on a page. */
  paginationElements: 20,
  demo: {
    /** How long a demo answer takes, in milliseconds. */
    loadingsMs: 400,
    email: process.env.EXPO_PUBLIC_DEMO_EMAIL || 'demo@kuv.example',
    /** The maker's helpline and help page for visitors. Without a number the demo offers no call. */
    helpPhone: process.env.EXPO_PUBLIC_DEMO_HELP_PHONE ?? '',
    helpUrl: process.env.EXPO_PUBLIC_DEMO_HELP_URL || 'https://kuv.example/help',
  },
  mqttTopicsSubscribe: [
    '$aws/events/presence/connected/#',
    '$aws/events/presence/disconnected/#',
    'tresk/things/+/event/appliancestatus/update',
    'tresk/things/+/event/presignedurl',
    'tresk/things/+/command/executed',
    'tresk/things/+/event/discovery/update',
  ],
};
