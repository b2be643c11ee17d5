/*
 * Holds the fixed words that analytics events are built from, in groups by what they describe.
 * Nearly every group is made by `terms`, which keeps each name as the key and gives it the same
 * name in lower case as its value, so `WIDGET_INTERACTION` becomes 'widget_interaction'. Renaming
 * a member therefore also changes the word that is reported. The groups are built once, when the
 * module loads, and are read-only to the type checker.
 */
import { terms } from './terms';

/** Events. */
export const MixPanelAnalytics = terms(
  'ENROLLMENT_BACKGROUND',
  'ENROLLMENT_COMPLETE',
  'DISENROLLMENT_COMPLETE',
  'WIDGET_INTERACTION',
  'IPV4_FALLBACK',
  'CTA_INTERACTION',
  'CONTENT_INTERACTION',
  'ENROLLMENT_CTA_INTERACTION',
  'ENROLLMENT_ERROR',
  'APPLIANCE_INTERACTION',
  'MAINTENANCE_INTERACTION',
  'FILTER_AND_SORTING_INTERACTION',
  'SCREEN_VIEW',
  'COMMAND_SENT',
  'GROUP_COMMAND_SENT',
);

/** What is known of a person. */
export const MixpanelUserProperties = terms(
  'NAME',
  'APPLIANCE_TYPE_ENROLLED',
  'APPLIANCE_NUMBER_ENROLLED',
  'APPLIANCE_MODEL_ENROLLED',
  'APPLIANCE_TYPE_DISENROLLED',
  'APPLIANCE_NUMBER_DISENROLLED',
  'WIDGET_NUMBER_ACTIVATED',
  'WIDGET_TYPE_ACTIVATED',
  'PET_NUMBER_ADDED',
  'GROUP_ID',
  'ROLE_ID',
);

/** What was pressed. */
export const MixpanelCtaTypes = terms(
  'ACCESS_E_SHOP',
  'ACCESS_MY_PROFILE',
  'ACCESS_STATISTICS',
  'ACCESS_TIPS_HINTS',
  'ACCESS_WOW_FEATURE',
  'ACTIVATE_GN_OPTION_CUSTOM',
  'ACTIVATE_GN_OPTION_DEFAULT',
  'ACTIVATE_PROACTIVE_TEMPERATURE',
  'ACTIVATE_PROFILE',
  'ADD_WINE',
  'BUY_MORE_BOTTLE',
  'CHATBOT_ENROLLMENT_DONE',
  'CLOSE',
  'CLOSE_POPUP_SUGGESTION',
  'CONFIRM_AUTO_SET',
  'CONFIRM_POWER_LEVEL',
  'CONTACT_SUPPORT',
  'DELETE_GROUP',
  'DISCOVER_PROMO',
  'ENTER_RECIPE',
  'EXIT_WITHOUT_CONFIRM',
  'GENERAL_NOTIFICATION',
  'GO_IT_TROUBLESHOOTING',
  'HIDE_WIDGET',
  'ITS_MY_APPLIANCE',
  'NO_GN_OPTION',
  'OPEN_LINK',
  'OPEN_PREMIUM_PROGRAM',
  'PROPOSAL_SYNC_WMTD',
  'READ_ARTICLE',
  'SAVE_FAVORITE',
  'SAVE_IN_VIRTUAL_WARDROBE',
  'SAVE_ITEM',
  'SAVE_RECIPE',
  'SAVE_REMINDER',
  'SCHEDULE_PROGRAM',
  'SEE_ALL',
  'SELECT_TEMPERATURE',
  'START_CHECK_UP',
  'SUGGESTED_WINE',
  'TURN_OFF',
  'TURN_ON',
  'VIRTUAL_SCALE_LOADED',
);

/**
 * `getWidgetTypeFromKey` takes its results from this group. Its table has no text key for
 * `VIRTUAL_WARDROBE`, so that word has to be named directly.
 */
export const MixpanelWidgetTypes = terms(
  'UNIT_CONVERTER',
  'DRINK_ASSISTANT',
  'VIRTUAL_SCALE',
  'INVENTORY_MANAGER',
  'RECEIPT_WALLET',
  'STAINS',
  'FOOD_LOCATOR',
  'WATER_TRACKING',
  'SCAN_TO_CARE',
  'PET',
  'VIRTUAL_WARDROBE',
);

/**
 * `VIRTUAL_WARDROBE`, `SCAN_TO_CARE` and `FOOD_LOCATOR` have the same values here as in
 * `MixpanelWidgetTypes`, so the word alone doesn't tell which group it's from. The drink assistant
 * does differ: 'smart_drink_assistant' here, 'drink_assistant' there.
 */
export const MixpanelWowFeatures = terms(
  'GUIDED_COOKING',
  'GUIDED_WASHING',
  'VIRTUAL_WARDROBE',
  'SMART_DRINK_ASSISTANT',
  'STAR_CYCLE',
  'SCAN_TO_CARE',
  'FOOD_LOCATOR',
);

/**
 * The two results of the functions in programType.ts: one setting that differs from its default is
 * enough for `CUSTOM`.
 */
export const MixpanelProgramType = terms('DEFAULT', 'CUSTOM');
/**
 * Shares its name with the constant, so a single import brings both the values and their type,
 * which is 'default' or 'custom'.
 */
export type MixpanelProgramType = (typeof MixpanelProgramType)[keyof typeof MixpanelProgramType];
export const MixpanelProgramACWindSpeed = terms('AUTO', 'HIGH', 'MID', 'LOW');
export const MixpanelProgramSteps = terms('SINGLE', 'MULTI');
export const MixpanelProgramGeneralAC = terms('GROUP');
export const MixPanelAccessFromTypes = terms('MORE_MENU', 'ECO_BOX_DASHBOARD');
export const MixpanelArticleCategories = terms('ESHOP', 'OTHER_CATEGORY');
export const MixpanelArticleIds = terms('OTHER_ID');
export const MixpanelArticleMetaTags = terms('OTHER_METATAG');
/**
 * Written out because `terms` only lowers the case: from this key it would make
 * 'localconnectionsuccess', without the underscores.
 */
export const MixpanelEnrollBackgroundSteps = { LocalConnectionSuccess: 'local_connection_success' } as const;
export const MixpanelEnrollmentStatuses = terms('FAIL');
export const MixpanelEnrollmentErrorStatus = terms(
  'WRONG_SERIAL_NUMBER',
  'WIFI_NETWORK_ERROR',
  'ALREADY_ADDED_BY_ANOTHER_ACCOUNT',
);
export const MixpanelNotificationStatuses = terms('ON', 'OFF');
export const MixpanelRoleType = terms('OWNER', 'MEMBER');
export const MixpanelSortingNames = terms('ORDER_BY');
export const MixpanelSortingValues = terms('ASCENDING');
export const MixpanelSupportTypes = terms('OPERATOR');

/** The screen from which a command is sent. */
export const AnalyticsScreen = terms(
  'APPLIANCE_DASHBOARD',
  'PROGRAM_DETAIL',
  'APPLIANCE_SETTINGS',
  'SCHEDULE',
  'OV_DASHBOARD',
  'RECIPE_DETAILS',
  'GUIDED_WASHING',
  'AIR_CONDITIONER_PROGRAMS_DETAILS',
  'VIRTUAL_WARDROBE_ITEM',
  'VIRTUAL_WARDROBE_DETAILS',
  'QEM_PROGRAMS',
  'PROGRAMS',
  'OV_U_CREATE',
  'OV_PROGRAMS_SPECIAL',
  'OV_PROGRAMS',
  'HOB_U_CREATE',
  'HOB_GUIDED_COOKING_SUGGESTED_PROGRAM',
  'GOODNIGHT_SETTINGS',
  'AP_POPUP_PRIVACY_ALLERGY',
  'AP_MENU_MORE_ALLERGY',
);
/**
 * `terms` adds no separators, so the second value is 'wifible'.
 */
export const ApplianceConnectivity = terms('NONE', 'WIFIBLE');
/** The direction of a step of a counter. */
export const AnalyticsConstants = terms('PLUS', 'MINUS');
