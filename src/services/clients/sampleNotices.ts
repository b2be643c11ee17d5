import type { Notice } from '@/notifications/model/Notice';
import type { noticeActionTypes } from '@/notifications/model/NotificationAction';

type Sample = (applianceId: string) => Notice & { title: string; message: string };

const action = (
  name: keyof typeof noticeActionTypes,
  actionData: { applianceId: string; [more: string]: unknown },
) => ({
  type: 'REDUX_ACTION',
  // The maker may put something else before the name than the app does.
  actionName: name,
  actionData,
});

const laundry = {
  title: 'WASHING_CMD&CTRL.MODAL_END_CYCLE.TITLE_REMOVE_LAUNDRY',
  message: 'WASHING_CMD&CTRL.MODAL_END_CYCLE.DESCRIPTION_REMOVE_LAUNDRY',
};
const showHow = { confirmLabel: 'GLOBALS.GENERAL.READ_TUTORIAL', cancelLabel: 'GLOBALS.GENERAL.WILL_DO_LATER' };

/** Notices in the cloud's format, for the demo's history and the local cloud. */
export const sampleNotices = {
  washed: () => ({ type: 'END_CYCLE', ...laundry }),
  dried: () => ({ type: 'END_CYCLE_WASH_AND_DRY', ...laundry }),
  askTumbling: () => ({
    type: 'END_CYCLE_ASK_TUMBLING',
    title: laundry.title,
    message: 'NOTICES.END_CYCLE.ASK_TUMBLING',
  }),
  dishesDone: () => ({
    type: 'END_CYCLE_DW',
    title: 'WASHING_CMD&CTRL.MODAL_END_CYCLE.TITLE_REMOVE_DISHES',
    message: 'WASHING_CMD&CTRL.MODAL_END_CYCLE.DESCRIPTION_REMOVE_DISHES',
  }),
  cooked: () => ({ type: 'END_CYCLE_COOKING', title: 'NOTICES.COOK.DONE_TITLE', message: 'NOTICES.COOK.DONE' }),
  seasonalRecipes: () => ({
    type: 'NEW_SEASONAL_RECIPES',
    title: 'IH.RECIPES.NEW_SEASONAL_RECIPES_MODAL_TITLE',
    message: 'IH.RECIPES.NEW_SEASONAL_RECIPES_MODAL_DESC',
  }),
  programDone: () => ({ type: 'END_PROGRAM', title: 'NOTICES.SDA.DONE_TITLE', message: 'NOTICES.SDA.DONE' }),
  toasted: () => ({ type: 'END_PROGRAM', title: 'NOTICES.COOK.DONE_TITLE', message: 'NOTICES.COOK.DONE' }),
  fault: () => ({ type: 'ERROR', title: 'NOTICES.ERROR.TITLE', message: 'NOTICES.ERROR.MESSAGE' }),
  salt: () => ({ type: 'MISSING_SALT', title: 'NOTICES.WASH.SALT_TITLE', message: 'NOTICES.WASH.SALT' }),
  rinseAid: () => ({
    type: 'MISSING_RINSE_AID',
    title: 'NOTICES.WASH.RINSE_AID_TITLE',
    message: 'NOTICES.WASH.RINSE_AID',
  }),
  detergent: () => ({
    type: 'AUTODOSE_DETERGENT',
    title: 'NOTICES.WASH.DETERGENT_LOW',
    message: 'NOTICES.WASH.AUTODOSE',
  }),
  doorOpen: () => ({
    type: 'DOOR_OPEN',
    title: 'NOTICES.COOL.DOOR_WAS_OPEN_TITLE',
    message: 'NOTICES.COOL.DOOR_WAS_OPEN',
  }),
  waterTank: (applianceId) => ({
    type: 'WATER_TANK_FULL',
    title: 'PLOMB_CMD&CTRL.MAINTENANCE_WATER_TANK.TITLE_SLIDES_ERROR',
    message: 'NOTICES.WASH.WATER_TANK',
    ...showHow,
    confirmAction: action('OPEN_WATER_TANK_TUTORIAL', { applianceId }),
  }),
  passTank: (applianceId) => ({
    type: 'DOSIVANT_TANK_EXHAUSTED',
    title: 'NOTICES.WASH.TANK_EMPTY_TITLE',
    message: 'NOTICES.WASH.TANK_EMPTY',
    confirmLabel: 'NOTICES.WASH.SEE_TANKS',
    confirmAction: action('START_DOSIVANT_TANK_EXHAUSTED', { applianceId, selectedTank: 'A' }),
  }),
  filter: (applianceId) => ({
    type: 'MAINTENANCE_DUE',
    title: 'WASHING_CMD&CTRL.FILTER_CLEANING.TITLE',
    message: 'NOTICES.WASH.FILTER',
    ...showHow,
    confirmAction: action('OPEN_FILTER_CLEANING_TUTORIAL', { applianceId }),
  }),
  sprayArms: (applianceId) => ({
    type: 'MAINTENANCE_DUE',
    title: 'WASHING_CMD&CTRL.SPRAY_ARMS_CLEANING.TITLE',
    message: 'NOTICES.WASH.SPRAY_ARMS',
    ...showHow,
    confirmAction: action('OPEN_SPRAY_ARMS_CLEANING_TUTORIAL', { applianceId }),
  }),
  ovenCleaning: (applianceId) => ({
    type: 'MAINTENANCE_DUE',
    title: 'NOTICES.COOK.CLEANING_TITLE',
    message: 'NOTICES.COOK.CLEANING',
    confirmLabel: 'GLOBALS.GENERAL.YES_I_DID',
    confirmAction: action('OV_TIME_TO_CLEAN_CONFIRMED', { applianceId, applianceTypeFromPayload: 'OV' }),
    cancelLabel: 'GLOBALS.GENERAL.REMIND_ME_LATER',
    cancelAction: action('OV_TIME_TO_CLEAN_DELAYED', { applianceId, eventName: 'cleaningDelayed' }),
  }),
  habit: (applianceId) => ({
    type: 'PROACTIVE_TEMPERATURE',
    title: 'NOTICES.COOL.HABIT_TITLE',
    message: 'NOTICES.COOL.HABIT',
    confirmLabel: 'NOTICES.COOL.HABIT_CONFIRM',
    confirmAction: action('HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE_ACTION', {
      applianceId,
      rule: { output: 2 },
    }),
  }),
} satisfies Record<string, Sample>;

export type SampleName = keyof typeof sampleNotices;

export const sampleNotice = (name: SampleName, macAddress: string) => {
  const sample: Sample = sampleNotices[name];
  return { ...sample(macAddress), macAddress };
};

/** The history of notices in a sample home, the newest first. */
const past: readonly (readonly [type: string, hoursAgo: number, SampleName])[] = [
  ['WD', 3, 'dried'],
  ['TD', 5, 'waterTank'],
  ['DW', 20, 'salt'],
  ['DW', 21, 'dishesDone'],
  ['WD', 26, 'filter'],
  ['OV', 44, 'cooked'],
  ['REF', 50, 'doorOpen'],
  ['WM', 52, 'washed'],
  ['WD', 75, 'washed'],
  ['WD', 78, 'detergent'],
  ['DW', 120, 'sprayArms'],
];

export const sampleHistory = (addressOf: (type: string) => string | undefined) =>
  past.flatMap(([type, hoursAgo, name]) => {
    const macAddress = addressOf(type);
    const date = new Date(Date.now() - hoursAgo * 3_600_000).toISOString();
    return macAddress ? [{ ...sampleNotice(name, macAddress), date, readed: hoursAgo > 48 }] : [];
  });
