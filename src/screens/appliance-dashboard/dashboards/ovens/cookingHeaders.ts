import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import { showDashboard } from '@/app/frame/navigation/showDashboard';

/** For the recognition by the camera, whose steps can't be reopened by going back. */
export const recognition: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'OV.TOLVITASTE.TITLE',
  back: true,
  withXClose: true,
  leftAction: showDashboard,
});
