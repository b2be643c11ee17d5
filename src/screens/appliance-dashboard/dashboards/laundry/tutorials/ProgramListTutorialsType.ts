/**
 * Names the tutorials about programs, both as values and as the union of those strings.
 */
export const ProgramListTutorialsType = {
  FAVORITE: 'favorite_cycle',
  PROGRAMS: 'programs_list',
  VIRTUAL_WARDROBE: 'virtual_wardrobe',
  STAR_CYCLE: 'star_cycle',
  SMART_SOLAR: 'smart_solar',
} as const;
export type ProgramListTutorialsType = (typeof ProgramListTutorialsType)[keyof typeof ProgramListTutorialsType];
