import { members } from './phases/members';

/** The tutorials that a person goes through once on each device, by the names under which that is remembered. */
export const TutorialTypeKeys = members(
  'MW_Dashboard_tutorial',
  'HOOD_Dashboard_tutorial',
  'TV_dashboard_tutorial',
  'AwDashboardTutorial',
  'WtDashboardTutorial',
  'AppGalleryTimelapseTutorial',
  'SP_Walkthrough',
  'AS_Walkthrough',
  'ScanWine',
  'WaterTrackingPopUp',
  'showEStrovaProTutorial',
  'InventoryMock',
);
export type TutorialTypeKeys = keyof typeof TutorialTypeKeys;
