import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

/** The help button opens the assistance, as questions about a subscription aren't covered by the app's help. */
export const tankPassHeader: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  title: 'LAUNDRY_MENU.TANK_PASS',
  headerType: 'DOSIVANT',
});
