import { Screen } from '@/app/core/Screen';

/** Routes that bring the tab bar back, whoever has hidden it. */
export const showsTabBar: ReadonlySet<string> = new Set([Screen.ApplianceDashboard, Screen.PetDashboard]);

/** Routes that take the whole window. */
export const hidesTabBar: ReadonlySet<string> = new Set([
  Screen.FullScreenPopUp,
  Screen.IntegratedWebcam,
  Screen.PhotoDetails,
  Screen.VideoDetails,
]);
