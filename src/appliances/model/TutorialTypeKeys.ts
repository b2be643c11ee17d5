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
  'ScanToCareTutorial',
  'WaterTrackingPopUp',
  'showEStrovaProTutorial',
  'InventoryMock',
  'CAC_Walkthrough',
  'RAC_Walkthrough',
  'HPWH_Walkthrough',
  'WH_Walkthrough',
  'ATW_Walkthrough',
  'WT_Walkthrough',
  'EcoDelayWalkthrough',
  'SnapAndWashWalkthrough',
);
export type TutorialTypeKeys = keyof typeof TutorialTypeKeys;
