/** The keys of the key-value storage that features use beside the store. */
export const AsyncStorageKeys = {
  DISCOVER_STORE_ITEMS: '@kuv/discoverStoreItems',
  DISCOVER_DRAWER_ITEMS: '@kuv/discoverDrawerItems',
  /** Read by the HTML page, which then requests the home's scripts in parallel with the first one. */
  OPENS_AT_HOME: '@kuv/opensAtHome',
  MOCK_DEMO: '@kuv/mockDemo',
  BIOMETRIC_AUTH_PREFERENCE: '@kuv/biometricAuthPreference',
  /** Whether the log is also sent to the cloud, and for whom. */
  LOGGER_CONFIG: '@kuvLoggerConfig',
  POSTPONED_NOTIFY: '@kuv/postponedNotify',
  HUB_WIDGETS_CUSTOM_ORDER: '@kuv/hubWidgetsCustomOrder',
  HUB_WIDGETS_CUSTOM_ORDER_DEMO: '@kuv/hubWidgetsCustomOrderDemo',
  WARRANTY_REMINDER_24H: 'warrantyReminder',
  TROUBLESHOOTING_FIRST_TIME_COMPLETED: '@kuv/troubleshootingFirstTimeCompleted',
  FOUND_ONBOARDINGS: '@kuv/foundOnboardings',
  DIAGNOSTIC_DATA: '@diagnosticData',
  COOKING_PROBES: '@kuv/cookingProbes',
  ENROLLED_PROBES: '@kuv/enrolledProbes',
  PAIRED_PROBES: '@kuv/pairedProbes',
  COOKING_PROBE_NOTIFICATIONS: '@kuv/cookingProbeNotifications',
  PRIVACY_TEMPERATURE_PROACTIVE: '@kuv/privacyTemperatureProactive',
  PROACTIVE_TEMPERATURE_PRIVACY: '@proactiveTemperaturePrivacy',
  PROACTIVE_HABITS_PRIVACY: '@proactiveTemperatureHabitsPrivacy',
  PROACTIVE_WEATHER_PRIVACY: '@proactiveTemperatureWeatherPrivacy',
  WC_LAST_PROGRAMS: '@wc-last-programs',
  /** In the secure storage. */
  WATCHED_PLACES: 'kuv.geofence.places',
  WATCHED_HOME: 'kuv.geofence.home',
  LOCATION_ONCE_ALLOWED: '@geolocalPermissionAllowedAtLeastOnce',
  /** Followed by a refrigerator's MAC address. */
  ACTIVE_QUICK_SET: '@kuv/activeQuickSet',
  TEMPERATURE_DIRECTION: '@kuv/temperatureDirection',
  COMPLETE_SHOPPING_LIST_ALERT: '@kuv/completeShoppingListAlert',
  REPEAT_SHOPPING_LIST_ALERT: '@kuv/repeatShoppingListAlert',
  DELETE_SHOPPING_LIST_ALERT: '@kuv/deleteShoppingListAlert',
  STORE_FEEDBACK: '@kuv/storeFeedback',
  PROMO_FIRST_LOGIN_COUNTER: '@kuv/promoFirstLoginCounter',
  HUB_APPLIANCES_CUSTOM_ORDER: '@kuv/hubAppliancesCustomOrder',
  HUB_APPLIANCES_CUSTOM_ORDER_DEMO: '@kuv/hubAppliancesCustomOrderDemo',
  VWC_HIDDEN_OR_VISIBLE: '@kuv/vwcHiddenOrVisible',
  VWC_HIDDEN_OR_VISIBLE_DEMO: '@kuv/vwcHiddenOrVisibleDemo',
} as const;

export type AsyncStorageKeys = (typeof AsyncStorageKeys)[keyof typeof AsyncStorageKeys];
