/*
 * Builds the route headers of the help pages. The three failure headers come from one factory and
 * differ only in the topic of their help drawer, while the update page gets a default header with
 * just a title.
 */
import { DrawerContentType } from '@/app/frame/headers/model/enrollmentHelp';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

/** No back button, as that would lead to the failed attempt. */
const failure =
  (drawerContentType: DrawerContentType): RouteHeader =>
  () => ({
    kind: 'EnrollmentHeader',
    gestureEnabled: false,
    title: 'GLOBALS.GENERAL.TROUBLESHOOTING',
    hideLeftSlot: true,
    drawerContentType,
  });

export const connectionError = failure(DrawerContentType.CONNECTION_STATUS_ERROR);
export const timeoutError = failure(DrawerContentType.TIMEOUT_ERROR);
export const serialNumberError = failure(DrawerContentType.ENROLLMENT_RESULT);

export const updateInfo: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_UPDATE',
});
