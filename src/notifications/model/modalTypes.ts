/** Modals that are opened in one place and rendered in another: each value is the name of their flag in the store. */
export const OVEN_MODAL_TYPE = {
  WATER_DISCHARGE_IN_PROGRESS: 'waterDischargeInProgressVisible',
  WATER_DISCHARGE_FINISHED: 'waterDischargeFinishedVisible',
} as const;

export const DISHWASHER_MODAL_TYPE = {
  AUTO_CYCLE_STATISTICS: 'autoCycleStatistics',
  MISSING_SALT_WITH_SENSOR: 'missingSaltWithSensorVisible',
  MISSING_SALT_WITHOUT_SENSOR: 'missingSaltWithoutSensorVisible',
  MISSING_RINSE_AID: 'missingRinseAidVisible',
  ACTION: 'action',
} as const;

type ValueOf<Table> = Table[keyof Table];
export type OvenModalType = ValueOf<typeof OVEN_MODAL_TYPE>;
export type DishwasherModalType = ValueOf<typeof DISHWASHER_MODAL_TYPE>;
