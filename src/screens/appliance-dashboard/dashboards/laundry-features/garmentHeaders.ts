import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { PageParams, RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { goBack, navigate } = NavigationService;

/** A page that a widget opens goes back to the home, else to the appliance. */
const toWhereItCameFrom =
  ({ isWidget, widgetId }: PageParams) =>
  () =>
    navigate(isWidget || widgetId ? Screen.MyAppliances : Screen.ApplianceDashboardWithTab);

export const garmentDetails: RouteHeader = (params) => ({
  kind: 'LabelInventoryDrawer',
  title: 'WASHING_CMD&CTRL.HEADER_NAME.GARMENT_DETAILS',
  drawerContent: 'NEW_GARMENT',
  onConfirmModal: () => navigate(Screen.ProgramsList, {}),
  onClosePress: toWhereItCameFrom(params),
  isBgWhite: true,
});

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
