/*
 * Registers the detail screens with their loaders and the parameters they expect. Each import sits
 * inside its load function, so a screen's module is requested when it is first needed and not at
 * registration.
 */
import { Screen } from '@/app/core/Screen';
import type { Screens } from '@/app/core/Subsystem';

const aProgram = { params: { selectedCommandValues: 'object' } } as const;

/**
 * Five routes share this entry and thus one component; headerTitle and paramsKey are the
 * parameters that the page can tell them apart by.
 */
const optionPage: Screens['ProgramCycleDetailsBasicParametersOptions'] = {
  load: async () => (await import('./sheet/ProgramOptionScreen')).ProgramOptionScreen,
  subject: { params: { headerTitle: 'string', paramsKey: 'string' } },
};

export const detailScreens: Screens = {
  [Screen.NewProgramCycleDetails]: {
    load: async () => (await import('./sheet/NewProgramCycleDetailsScreen')).NewProgramCycleDetailsScreen,
  },
  [Screen.ProgramCycleDetails]: {
    load: async () => (await import('./classic/ProgramCycleDetailsScreen')).ProgramCycleDetailsScreen,
    subject: aProgram,
  },
  [Screen.ProgramDetailTresk]: {
    load: async () => (await import('./tresk/ProgramDetailTreskScreen')).ProgramDetailTreskScreen,
    subject: aProgram,
  },
  [Screen.ProgramCycleDetailsBasicParametersOptions]: optionPage,
  [Screen.ProgramCycleDetailsDrying]: optionPage,
  [Screen.ProgramCycleDetailsExtraRinse]: optionPage,
  [Screen.ProgramCycleDetailsEStrova]: optionPage,
  [Screen.ProgramCycleDetailsStain]: optionPage,
};
