/*
 * Describes the headers of the enrollment pages as functions from page parameters to plain data.
 * Those made by `step` share a kind and the blocked swipe, and add either a fixed look or one
 * computed from the parameters. The look is spread last, so a key in it would win over those
 * defaults. Headers of another kind are written out in full and get nothing from `step`.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { DrawerContentType } from '@/app/frame/headers/model/enrollmentHelp';
import type { HeaderProps, PageParams, RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import { goHome } from '@/app/frame/navigation/goHome';

/**
 * Both are called without the service as `this`, so they have to work detached from it.
 */
const { goBack, navigate } = NavigationService;
/** Goes back to the existing home screen. Replacing the page would leave the steps in the history, below a new home. */
const toAppliances = goHome;

const CONNECTION = 'ENROLLMENT_COMMON.HEADER_NAME.STEP_APPLIANCE_CONNECTION';
const FIRST_CONNECTION = 'ENROLLMENT_COMMON.HEADER_NAME.STEP_1_APPLIANCE_CONNECTION';
const ADD_APPLIANCE = 'ENROLLMENT_COMMON.HEADER_NAME.STEP_ADD_APPLIANCE';
const WIFI_CREDENTIALS = 'ENROLLMENT_COMMON.HEADER_NAME.WIFI_CREDENTIALS';

/** The header of an enrollment step. The swipe gesture is off, so that nobody leaves by accident. */
const step =
  (look: HeaderProps | ((params: PageParams) => HeaderProps)): RouteHeader =>
  (params) => ({
    kind: 'EnrollmentHeader',
    gestureEnabled: false,
    ...(typeof look === 'function' ? look(params) : look),
  });

/**
 * Spread it before keys that should win, as a later key replaces an earlier one.
 */
const onlyTitle = { hideLeftSlot: true, hideDoubleRightSlot: true } as const;
/** When only the Wi-Fi is being changed, the button on the right leads home. */
const whileChangingWifi = ({ isChangeWiFiOnly }: PageParams): HeaderProps =>
  isChangeWiFiOnly ? { onPressRight: toAppliances } : {};

export const connection = step({ title: CONNECTION, drawerContentType: DrawerContentType.NEED_HELP_CALL_OPERATOR });
export const connectionOfAnyType = step({ title: CONNECTION, ...onlyTitle, hasDifferentTitleForTV: true });
/**
 * Without `isChangeWiFiOnly` the spread adds no key at all, so `onPressRight` is absent rather
 * than set to undefined.
 */
export const connectionOrWifiChange = step((params) => ({
  title: CONNECTION,
  hideDoubleRightSlot: true,
  ...whileChangingWifi(params),
}));
export const firstConnection = step({
  title: FIRST_CONNECTION,
  drawerContentType: DrawerContentType.APPLIANCE_CONNECTION,
});
export const firstConnectionWithHelp = step({
  title: FIRST_CONNECTION,
  drawerContentType: DrawerContentType.APPLIANCE_CONNECTION,
  hideDoubleRightSlot: true,
});

export const addAppliance = step({
  title: ADD_APPLIANCE,
  hideRightSlot: true,
  drawerContentType: DrawerContentType.APPLIANCE_CONNECTION,
});
export const applianceData = step({ title: ADD_APPLIANCE, drawerContentType: DrawerContentType.APPLIANCE_DATA });
/**
 * Title and help hang on the same flag and have to change together: with `showWifiPrerequisites`
 * set, WIFI_CREDENTIALS goes with WIFI_PREPARATION, otherwise ADD_APPLIANCE goes with NEED_HELP.
 */
export const prerequisites = step(({ showWifiPrerequisites }) => ({
  title: showWifiPrerequisites ? WIFI_CREDENTIALS : ADD_APPLIANCE,
  drawerContentType: showWifiPrerequisites ? DrawerContentType.WIFI_PREPARATION : DrawerContentType.NEED_HELP,
}));
export const arrived = step({ title: CONNECTION, ...onlyTitle });
export const addApplianceAlone = step(({ EPP_Page }) => ({
  title: EPP_Page ? 'GLOBALS.GENERAL.TROUBLESHOOTING' : ADD_APPLIANCE,
  ...onlyTitle,
}));

export const wifiPreparation = step((params) => ({
  title: WIFI_CREDENTIALS,
  drawerContentType: DrawerContentType.WIFI_PREPARATION,
  ...whileChangingWifi(params),
}));
export const wifiCredentials = step((params) => ({
  title: WIFI_CREDENTIALS,
  drawerContentType: DrawerContentType.NEED_HELP_WIFI_CREDENTIALS,
  ...whileChangingWifi(params),
}));
/**
 * Its kind differs from that of `step`, so the swipe has to be turned off here again.
 */
export const wifiConnection: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  gestureEnabled: false,
  title: 'ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_CONNECTION_WIFI',
  onPressLeft: goBack,
  hideDoubleRightSlot: true,
});
/**
 * Sets no `gestureEnabled`, so the swipe isn't turned off here as it is in the steps.
 */
export const changeWifiNetwork: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'ENROLLMENT_COMMON.CHANGE_WIFI_SCREEN.HEADER_TEXT',
  back: true,
});

export const troubleshooting = step({
  title: 'GLOBALS.GENERAL.TROUBLESHOOTING',
  ...onlyTitle,
  rightAction: toAppliances,
});

/**
 * The promo title wins even when `titleHeader` is given. Because of `??`, an empty `titleHeader`
 * is kept, and only a missing or null one gives way to the default. `Boolean` turns a missing
 * promo parameter into false.
 */
export const appliancePaired = step(({ isEnrollmentPromo, titleHeader }) => ({
  title: isEnrollmentPromo
    ? 'DASHBOARD_MENU_MORE_COMMON.SETTINGS_EDIT_APPLIANCE_NAME.PURCHASE_DATE'
    : (titleHeader ?? 'ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_PAIRED'),
  confirmBack: true,
  onPressRight: () => navigate(Screen.MyAppliances),
  hideProgressBar: Boolean(isEnrollmentPromo),
  hideLeftSlot: Boolean(isEnrollmentPromo),
  hideDoubleRightSlot: true,
}));
export const applianceUpdate: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  gestureEnabled: false,
  title: 'ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_UPDATE',
  hideLeftSlot: true,
  onPressLeft: toAppliances,
  hideDoubleRightSlot: true,
  headerType: 'ENROLLMENT',
});
