/*
 * Describes the header of the notification settings, which `isPet` turns into general settings.
 */
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

export const notificationSettings: RouteHeader = ({ isPet }) => ({
  kind: 'DefaultHeader',
  title: isPet
    ? 'GLOBALS.DASHBOARD_MENU_DRAWER.GENERAL_SETTINGS'
    : 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_NOTIFICATIONS.TITLE',
  back: true,
});
