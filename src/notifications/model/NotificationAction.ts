import type { RouteParams } from '@/app/core/Routes';

/** The action of a notice from the cloud, or of an entry in the history, when it's pressed. */
export interface NotificationAction {
  type: 'REDUX_ACTION' | 'IN_APP_SCREEN' | (string & {});
  /** The type of the store action. */
  actionName?: string;
  /** Its payload. `applianceId` names the appliance that it's about. */
  actionData?: { applianceId?: string; [more: string]: unknown } | string;
  screen?: string;
  navParams?: RouteParams;
  /** The appliance of the notice, and its unit. */
  macAddress?: string;
  unit?: 'WM' | 'TD';
  /** Of a notice's second button, such as "Remind me later": the person stays on the page. */
  isAside?: boolean;
  /** The content of the reminder of a finished cycle. Only set by the app itself. */
  popupInfo?: { asset?: string; title: string; description: string; primaryButton: string; checkbox: boolean };
}

/** They only open a page; starting something is left to that page. */
const pages = [
  'OPEN_FILTER_CLEANING_TUTORIAL',
  'OPEN_SPRAY_ARMS_CLEANING_TUTORIAL',
  'OPEN_WATER_TANK_TUTORIAL',
  'START_DOSIVANT_TANK_EXHAUSTED',
  'START_AUTO_CLEAN',
  'START_NOTIFICATION_CHECKUP',
  'START_FAVORITE_CYCLE',
  'START_LIMESTONE',
  'RECIPE_STEP_ENDING',
] as const;

/** They are meant for what the appliance did when the notice came. */
const commands = [
  'HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE_ACTION',
  'HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_MODE_ACTION',
  'HANDLE_PROACTIVE_TEMPERATURE_WEATHER_ACTION',
  'OPEN_DOOR_END_CYCLE_DW',
  'START_TUMBLING',
  'START_END_PREHEATING',
  'STOP_PROGRAM',
  'RESUME_PROGRAM',
] as const;

/** They open a page, too, besides what else they do. */
const pagesBesides = ['OV_TIME_TO_CLEAN_CONFIRMED', 'START_FILTER_CLEAN_CLAIM'] as const;

const names = [
  ...pages,
  ...commands,
  ...pagesBesides,
  'OV_TIME_TO_CLEAN_DELAYED',
  'START_FILTER_CLEAN_CLAIM_CVC',
  'START_MOTOR_FILTER_CLAIM_CVC',
  'START_FILTER_CLEAN_CLAIM_HOOD',
  'START_FILTER_CLEAN_COMPLETED_CLAIM',
  'CLEAR_CARBON_FILTER',
  'RESET_COUNTER_DW',
  'CLEAR_FILTER_CLEANING_COUNT',
  'SET_NOTIFICATION_SETTINGS_OPEN_DOOR_END_CYCLE',
  'SET_NOTIFICATION_SETTINGS',
  'RETRIEVE_AUTODOSE_STATUS',
  'UPDATE_AUTODOSE_STATUS',
  'START_FILTER_CLEAN_CLAIM_CAC',
] as const;

/** The store actions that notices may contain. */
export const noticeActionTypes = Object.fromEntries(names.map((name) => [name, `notifications/${name}`])) as {
  readonly [Name in (typeof names)[number]]: `notifications/${Name}`;
};

const wordOf = (type: string) => type.slice(type.lastIndexOf('/') + 1).toUpperCase();

/** Whether a notice names this action. The maker has stated the word, but not what stands before it. */
export const isNamed = (type: string, { actionName }: NotificationAction) => wordOf(type) === wordOf(actionName ?? '');

export const opensPage = (action: NotificationAction) =>
  action.type === 'IN_APP_SCREEN' || pages.some((name) => isNamed(name, action));

export const sendsCommand = (action: NotificationAction) => commands.some((name) => isNamed(name, action));

/** Whether what it does has to be seen, on the appliance's dashboard or a page above it. */
export const showsAppliance = (action: NotificationAction) =>
  opensPage(action) || sendsCommand(action) || pagesBesides.some((name) => isNamed(name, action));
