/** The programs of a laundry centre by the names that they have in a washing machine or a dryer. */
export const remapProgramTitleLc = (programName: string) =>
  programName.replace(/^PROGRAMS\.LC\.WM_/, 'PROGRAMS.WM_WD.').replace(/^PROGRAMS\.LC\.TD_/, 'PROGRAMS.TD.');
