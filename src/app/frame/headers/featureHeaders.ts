/*
 * Builds the headers of laundry, inventory, support and other feature pages from their route
 * parameters. As the buttons' handlers are created together with the header, they use the
 * parameters of that moment. Most of them navigate to a named page instead of one step back,
 * because some pages can be opened from more than one place.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { mixpanelCtaInteraction } from '../analytics/events';
import { MixpanelCtaTypes } from '../analytics/model/vocabulary';
import type { PageParams, RouteHeader } from './model/RouteHeader';

const { goBack, navigate, popToFirsOrLastOccurrence, setParams } = NavigationService;
const toDashboard = () => navigate(Screen.ApplianceDashboardWithTab);
/** A page that a widget opens goes back to the home, else to the appliance. */
const toWhereItCameFrom =
  ({ isWidget }: PageParams) =>
  () =>
    navigate(isWidget ? Screen.MyAppliances : Screen.ApplianceDashboardWithTab);

/**
 * Without an appliance's address the page returns to the inventory widget, whatever was open
 * before.
 */
export const addInventoryItems: RouteHeader = ({ macAddress }) => ({
  kind: 'DefaultHeader',
  title: 'GLOBALS.GENERAL.ADD_ITEMS',
  back: true,
  withXClose: true,
  leftAction: macAddress ? goBack : () => navigate(Screen.SmartInventoryWidget),
});
export const scheduleCycle: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'WASHING_CMD&CTRL.HEADER_NAME.SCHEDULE_CYCLE',
  rightIconName: 'question-mark-circle',
  // The header opens nothing itself; it sets a parameter on the route and leaves the rest to the
  // page.
  rightAction: () => setParams({ openInfo: true }),
  leftAction: goBack,
});
/**
 * While editing, a cross takes the place of the back arrow. For pets the title is left undefined.
 */
export const goodnightOption: RouteHeader = ({ isPet, isEditNavigation }) => ({
  kind: 'DefaultHeader',
  title: isPet ? undefined : 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_SETTINGS.GOODNIGHT_OPTION_TITLE',
  back: !isEditNavigation,
  withXClose: Boolean(isEditNavigation),
  isLeftIconBgRed: Boolean(isEditNavigation),
  // The event is sent on each press of this button, before the page is left.
  leftAction() {
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.NO_GN_OPTION });
    goBack();
  },
});
/**
 * The swipe back is turned off, as it would go one step back and bypass the left action's choice
 * of page.
 */
export const support: RouteHeader = ({ from }) => ({
  kind: 'DefaultHeader',
  gestureEnabled: false,
  title: 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE.SUPPORT',
  useNewDSHeader: true,
  // Any origin other than the appliance list, even a missing one, leads to the dashboard.
  leftAction: () =>
    popToFirsOrLastOccurrence(
      from === Screen.MyAppliances ? Screen.MyAppliances : Screen.ApplianceDashboardWithTab,
      true,
    ),
});
export const notificationSettings: RouteHeader = ({ isPet }) => ({
  kind: 'DefaultHeader',
  title: isPet
    ? 'GLOBALS.DASHBOARD_MENU_DRAWER.GENERAL_SETTINGS'
    : 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_NOTIFICATIONS.TITLE',
  back: true,
});
export const rankings: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  title: 'GAMIFICATION.RANKINGS.TITLE',
  confirmBack: false,
  onPressLeft: toDashboard,
  hideRightSlot: true,
  goBack: true,
  isBgRed: true,
});

export const garmentDetails: RouteHeader = (params) => ({
  kind: 'LabelInventoryDrawer',
  title: 'WASHING_CMD&CTRL.HEADER_NAME.GARMENT_DETAILS',
  drawerContent: 'NEW_GARMENT',
  // Confirming leads on to the programs, while closing returns to the home or the appliance,
  // depending on `isWidget`.
  onConfirmModal: () => navigate(Screen.ProgramsList, {}),
  onClosePress: toWhereItCameFrom(params),
  isBgWhite: true,
});
/**
 * Confirming here discards the page with one step back, unlike the garment's details, which lead
 * on to the programs.
 */
export const editGarment: RouteHeader = () => ({
  kind: 'LabelInventoryDrawer',
  title: 'WASHING_CMD&CTRL.HEADER_NAME.EDIT_GARMENT',
  garmentDetailQuitModal: true,
  hideRightSlot: true,
  showModal: true,
  isBgWhite: true,
  onConfirmModal: goBack,
});
export const scanToCare: RouteHeader = (params) => ({
  kind: 'DefaultHeader',
  title: 'HUBS.WIDGET.SCAN_TO_CARE_NAME',
  isLeftIconBgRed: true,
  leftAction: toWhereItCameFrom(params),
});
