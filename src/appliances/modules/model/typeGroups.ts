/** The types whose dashboards have much in common. */
export const LAUNDRY_TYPES = ['WM', 'WD', 'TD', 'DW', 'LC'] as const;
export const COOKING_TYPES = ['OV', 'MW', 'TO', 'IH', 'AF', 'MAF'] as const;
