/** The section with which the schedule editor opens. */
export const ScheduleSection = { GLOBAL_MODE: 'GLOBAL_MODE' } as const;
export type ScheduleSection = keyof typeof ScheduleSection;
