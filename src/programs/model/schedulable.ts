/** `typology` is that of the program's `delayTime`. */
export const checkSchedulableProgram = (typology: string | undefined) => Boolean(typology) && typology !== 'fixed';

export const programDontAllowSchedule = (programName: string | undefined) =>
  programName === 'PROGRAMS.DW.ODOR_SAFE_MODE';
