/** What the editor of schedules opens first. */
export const ScheduleSection = { GLOBAL_MODE: 'GLOBAL_MODE' } as const;
export type ScheduleSection = keyof typeof ScheduleSection;
