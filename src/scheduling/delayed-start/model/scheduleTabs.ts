import type { Run } from './timing';

export const scheduleTabs = {
  start_at: { edge: 'start', label: 'WASHING_CMD&CTRL.SCHEDULE_CYCLE.TIME_SPINNER_START' },
  end_at: { edge: 'end', label: 'GLOBALS.GENERAL.FINISH_AT' },
} as const;
export type ScheduleTab = keyof typeof scheduleTabs;

/** The run's start or end, depending on the tab. */
export const timeIn = (tab: ScheduleTab, run: Run) => run[scheduleTabs[tab].edge] ?? run.start;
