/*
 * Declares everything that the robot adds to the app as a single object: its logic, its screens,
 * and its entries in registries that belong to other parts, such as menus, settings and schedule
 * forms. The implementations are loaded by dynamic imports inside functions, so registering the
 * robot doesn't load its pages.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { programPages } from '@/programs/model/programPages';
import { scheduleForms } from '@/scheduling/forms/model/scheduleForms';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';
import { settingsFor } from '../../settings/model/settingsOfFamilies';
import { dashboardBodies } from '../../model/dashboardBodies';

/**
 * Every `load` resolves to the export itself and not to its module. The keys of the screens are
 * the names that `navigate` takes, so they have to agree with `Routes`.
 */
export const robot: Subsystem = {
  name: 'robot',
  subject: { activeAppliance: true },
  logic: { slices: ['robot'], load: async () => (await import('./logic')).logic },
  screens: {
    [Screen.ProgramsList]: { load: async () => (await import('./programs/RobotProgramsScreen')).RobotProgramsScreen },
    RobotProgramDetails: {
      // `programName` is the one parameter of this route that isn't optional.
      load: async () => (await import('./programs/RobotProgramDetailsScreen')).RobotProgramDetailsScreen,
      subject: { params: { programName: 'string' } },
    },
    RobotPowerMode: { load: async () => (await import('./programs/RobotPowerModeScreen')).RobotPowerModeScreen },
    ManualCleaning: { load: async () => (await import('./drive/RobotManualDriveScreen')).RobotManualDriveScreen },
    FindMe: { load: async () => (await import('./find/FindMeScreen')).FindMeScreen },
    CleaningHistoryView: { load: async () => (await import('./history/CleaningHistoryScreen')).CleaningHistoryScreen },
    RobotCleaningReport: {
      // The route carries the whole report and not an id, hence the type 'object' below.
      load: async () => (await import('./history/RobotCleaningReportScreen')).RobotCleaningReportScreen,
      subject: { params: { report: 'object' } },
    },
    RobotSettings: { load: async () => (await import('./settings/RobotSettingsScreen')).RobotSettingsScreen },
    ApplianceInformation: {
      load: async () => (await import('./settings/ApplianceInformationScreen')).ApplianceInformationScreen,
    },
  },
  brings: [
    dashboardBodies.with({
      for: ['RVC'],
      // `with` makes one entry, while `menusFor` and `settingsFor` return several, which are
      // spread into the list.
      load: async () => (await import('./dashboard/QuenixDashboard')).QuenixDashboard,
    }),
    ...menusFor(['RVC'], async () => (await import('./robotMenus')).menus),
    ...settingsFor(['RVC'], async () => (await import('./robotSettings')).settings),
    programPages.with({ for: ['RVC'], load: async () => (await import('./programs/openProgram')).openProgram }),
    scheduleForms.with({
      for: ['RVC'],
      // The entry above loads a function and not a page: `openProgram` navigates by itself, so
      // whoever opens a favourite needn't know the robot's route parameters.
      load: async () => (await import('./schedule/RobotScheduleForm')).RobotScheduleForm,
    }),
    maintenanceSections.with({ for: ['RVC'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['RVC'], load: async () => (await import('./ActivityInfoRVC')).ActivityInfoRVC }),
  ],
};
