const types = [
  'END_CYCLE',
  'END_CYCLE_WASH_AND_DRY',
  'END_CYCLE_DW',
  'END_CYCLE_ASK_TUMBLING',
  'END_CYCLE_SYNC_WMTD',
  'END_CYCLE_TAMBLO_VIRE_TUMBLING',
  'END_CYCLE_ONLY_CHECK_UP',
  /** The person has come home, and the laundry or the dishes are still inside. */
  'END_CYCLE_REMINDER',
  'END_CYCLE_REMINDER_DW',
  'RESUME_CYCLE_SPINNING_PHASE',
  'AUTODOSE_DETERGENT',
  'AUTODOSE_SOFTENER',
  'AUTODOSE_DETERGENT_AND_SOFTENER',
  'DOSIVANT_TANK_EXHAUSTED',
  'TD_FILTER_E07',
  'LINT_FILTER',
  'WATER_TANK_FULL',
  'MISSING_SALT',
  'MISSING_SALT_WITHOUT_SENSOR',
  'MISSING_RINSE_AID',
  'AUTO_CYCLE_STATISTICS',

  'END_CYCLE_COOKING',
  'END_CYCLE_CLASSIC_IH',
  'END_PREHEATING',
  'NEW_SEASONAL_RECIPES',
  'WATER_DISCHARGE_IN_PROGRESS',
  'WATER_DISCHARGE_FINISHED',
  'INFUSION_TIMER',
  'SANITISING_REMINDER',

  'PROACTIVE_TEMPERATURE',
  'SUPERMARKET_ARRIVAL',
  'DOOR_OPEN',
  'FOOD_EXPIRATION',
  'ASSISTED_RECIPE_STEP_ENDING',

  'END_PROGRAM',
  'MAINTENANCE_DUE',
  'ENERGY_PLAN_MISSED',
  /** A reminder at home was wanted, but the app may not follow the phone's position. */
  'LOCATION_NEEDED',
  /** A wine cellar was added, whose list of bottles is still empty. */
  'VWC_ENROLLMENT_NOTIFICATION',
  'ERROR',
] as const;

/** The known kinds of notices. Any other is shown with its own texts and buttons. */
export type NoticeType = (typeof types)[number];
export const NoticeType = Object.fromEntries(types.map((type) => [type, type])) as { readonly [T in NoticeType]: T };

export const isNoticeType = (type: string): type is NoticeType => types.some((known) => known === type);

const isOneOf =
  (...known: readonly NoticeType[]) =>
  (type: string | undefined) =>
    known.some((one) => one === type);

export const isAutodosePopup = isOneOf('AUTODOSE_DETERGENT', 'AUTODOSE_SOFTENER', 'AUTODOSE_DETERGENT_AND_SOFTENER');
export const isEndOfCycleAskTumbling = isOneOf('END_CYCLE_ASK_TUMBLING');
export const isWMTransferPayloadToTD = isOneOf('END_CYCLE_SYNC_WMTD');
export const isTambloVireTumbling = isOneOf('END_CYCLE_TAMBLO_VIRE_TUMBLING');
/** Those of which a person may be reminded when they come home. */
export const isGeolocalizedEndOfCycle = isOneOf('END_CYCLE', 'END_CYCLE_WASH_AND_DRY', 'END_CYCLE_DW');

/** The cloud may have more kinds of them than the app knows. */
export const isEndOfProgram = (type: string) => /^END_(CYCLE|PROGRAM)/.test(type);
