/** The intervals by text key, in weeks. */
export const weekRhythms: Readonly<Record<string, number | undefined>> = {
  'RVC.SCHEDULE_DRAWER_WEEKS.EVERY': 1,
  'RVC.SCHEDULE_DRAWER_WEEKS.EVERY_SECOND': 2,
  'RVC.SCHEDULE_DRAWER_WEEKS.EVERY_FOURTH': 4,
};

export const EVERY_WEEK = 'RVC.SCHEDULE_DRAWER_WEEKS.EVERY';
