/*
 * Describes the headers of the garment pages as functions of the route parameters. Two of them use
 * `toWhereItCameFrom`, which reads the parameters when the header is built and returns the handler
 * for the later press.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { PageParams, RouteHeader } from '@/app/frame/headers/model/RouteHeader';

/**
 * Both functions are taken off the service, so they must work without `this`.
 */
const { goBack, navigate } = NavigationService;

/** If a widget has opened the page, back leads to the home, otherwise to the appliance. */
const toWhereItCameFrom =
  ({ isWidget, widgetId }: PageParams) =>
  () =>
    navigate(isWidget || widgetId ? Screen.MyAppliances : Screen.ApplianceDashboardWithTab);

export const garmentDetails: RouteHeader = (params) => ({
  kind: 'LabelInventoryDrawer',
  title: 'WASHING_CMD&CTRL.HEADER_NAME.GARMENT_DETAILS',
  drawerContent: 'NEW_GARMENT',
  // Confirming leads on to the programs, while closing leads back to where the person started.
  onConfirmModal: () => navigate(Screen.ProgramsList, {}),
  onClosePress: toWhereItCameFrom(params),
  isBgWhite: true,
});

/**
 * Confirming goes back one page, whichever page that was, so the parameters aren't needed.
 */
export const editGarment: RouteHeader = () => ({
  kind: 'LabelInventoryDrawer',
  title: 'WASHING_CMD&CTRL.HEADER_NAME.EDIT_GARMENT',
  hideRightSlot: true,
  isBgWhite: true,
  onConfirmModal: goBack,
});

export const scanToCare: RouteHeader = (params) => ({
  kind: 'DefaultHeader',
  title: 'HUBS.WIDGET.SCAN_TO_CARE_NAME',
  leftAction: toWhereItCameFrom(params),
});
