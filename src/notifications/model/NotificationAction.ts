import type { RouteParams } from '@/app/core/Routes';

/** What a notice from the cloud, or an entry of the history, does when it's pressed. */
export interface NotificationAction {
  type: 'REDUX_ACTION' | 'IN_APP_SCREEN' | (string & {});
  /** The type of the store action. */
  actionName?: string;
  /** Its payload. `applianceId` names the appliance that it's about. */
  actionData?: { applianceId?: string; [more: string]: unknown };
  screen?: string;
  navParams?: RouteParams;
  /** The appliance of the notice. */
  macAddress?: string;
}

const names = [
  'OPEN_FILTER_CLEANING_TUTORIAL',
  'OPEN_SPRAY_ARMS_CLEANING_TUTORIAL',
  'OPEN_WATER_TANK_TUTORIAL',
  'OV_TIME_TO_CLEAN_CONFIRMED',
  'OV_TIME_TO_CLEAN_DELAYED',
  'START_FILTER_CLEAN_CLAIM',
  'START_FILTER_CLEAN_CLAIM_CVC',
  'START_MOTOR_FILTER_CLAIM_CVC',
  'START_FILTER_CLEAN_CLAIM_HOOD',
  'START_FILTER_CLEAN_COMPLETED_CLAIM',
  'START_DOSIVANT_TANK_EXHAUSTED',
  'HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE_ACTION',
  'CLEAR_CARBON_FILTER',
  'RESET_COUNTER_DW',
  'CLEAR_FILTER_CLEANING_COUNT',
  'SET_NOTIFICATION_SETTINGS_OPEN_DOOR_END_CYCLE',
  'SET_NOTIFICATION_SETTINGS',
  'RETRIEVE_AUTODOSE_STATUS',
  'UPDATE_AUTODOSE_STATUS',
] as const;

/** The store actions that notices name, by which the cloud knows them. */
export const noticeActionTypes = Object.fromEntries(names.map((name) => [name, `notifications/${name}`])) as {
  readonly [Name in (typeof names)[number]]: `notifications/${Name}`;
};
