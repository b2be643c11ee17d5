/*
 * Recognises kinds of programs by name or type, and appliances that lack a feature.
 */
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isDW, isTD } from '@/appliances/model/ApplianceType';

export const SpecialProgramsDW = { SILENT: 'PROGRAMS.DW.NIGHT' } as const;

/**
 * Gives the program's entry itself and not a boolean; undefined where there are no commands.
 */
export const silentCycleExists = (commands: ApplianceCommands | undefined) =>
  commands?.startProgram?.[SpecialProgramsDW.SILENT];

/** Steam is a part of the program itself, and no option. */
export const isWashSteamProgram = (programType: unknown, programName: string) =>
  programType === 'WS' || programName.includes('STEAM');

/**
 * The separator before PET matters: X.PETS and X_PET_40 match, CARPET doesn't.
 */
export const isPetsProgram = (programName: string) => /[._]PETS?(_|$)/.test(programName);

export const isEStrovaProgram = (programName: string) => /E_STROVA|TD[._]REFRESH$/.test(programName);

/** Reminders exist for washing only. */
export const showReminder = (applianceType: string | undefined, isWanted: boolean) =>
  isWanted && !isTD(applianceType) && !isDW(applianceType);
