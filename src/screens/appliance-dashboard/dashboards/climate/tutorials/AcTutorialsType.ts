/**
 * Names the air conditioner tutorials; ACTutorials also builds its tutorial, picture and text keys
 * from these values.
 */
export const AcTutorialsType = {
  MANAGEMENT: 'management',
  DASHBOARD: 'dashboard',
  ACG_DASHBOARD: 'acg_dashboard',
  PROGRAM_LIST: 'program_list',
  PROGRAM_DETAIL: 'program_detail',
  GROUP_SCHEDULE: 'group_schedule',
  SMART_SOLAR: 'smart_solar',
} as const;
export type AcTutorialsType = (typeof AcTutorialsType)[keyof typeof AcTutorialsType];
