type Types = readonly (string | undefined)[];

/** Those whose recipes can be filtered. */
export const cookingAppliances: Types = ['OV', 'IH', 'MW', 'KT', 'BL', 'AF', 'CH', 'HB', 'MB', 'TO', 'CM'];

const washingAppliances: Types = ['WD', 'WM', 'TD', 'DW'];
export const isWashingAppliance = (type: string | undefined) => washingAppliances.includes(type);
