/**
 * Lists the self-cleaning programs and tests program names for a fragment; the self-cleaning test
 * matches both entries, and an undefined name gives false.
 */
export const SelfCleanProgramEnum = {
  SELF_CLEAN: 'PROGRAMS.AC.IOT_SELF_CLEAN',
  SELF_CLEAN_56: 'PROGRAMS.AC.IOT_SELF_CLEAN_56',
} as const;
export type SelfCleanProgramEnum = (typeof SelfCleanProgramEnum)[keyof typeof SelfCleanProgramEnum];

const containing = (part: string) => (programName: string | undefined) => programName?.includes(part) ?? false;

export const isProgramNameSelfClean = containing('IOT_SELF_CLEAN');
export const isProgramNameFan = containing('IOT_FAN');
