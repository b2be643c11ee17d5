type Types = readonly (string | undefined)[];

/** Appliance types whose recipes can be filtered. */
export const cookingAppliances: Types = ['OV', 'IH', 'MW', 'KT', 'BL', 'AF', 'CH', 'HB', 'MB', 'TO', 'CM'];
