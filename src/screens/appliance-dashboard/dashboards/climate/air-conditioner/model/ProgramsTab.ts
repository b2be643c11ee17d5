/** The values of `tabView`. */
export const ProgramsTab = { programs: 0, schedules: 1, energyPlan: 2 } as const;
