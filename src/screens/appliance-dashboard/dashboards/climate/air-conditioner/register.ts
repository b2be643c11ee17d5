/*
 * Declares what air conditioners add to the app: logic, screens, and entries in shared registries
 * for dashboards, walkthroughs, program pages and home cards. Screens and other parts are given as
 * functions with a dynamic import, so registering them doesn't load their modules. A new screen of
 * this family needs its entry under `screens`, and what other areas look up by appliance type goes
 * under `brings`.
 */
import type { AppState } from '@/app/core/AppState';
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programPages } from '@/programs/model/programPages';
import { firstSteps, walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { cardInteractions, cardLines } from '@/screens/home/cards/model/cardLines';
import { dashboardBodies } from '../../../model/dashboardBodies';

/**
 * Maps the installation type to the walkthrough shown at the first opening.
 */
const firstTutorials = { CAC: 'CAC_Walkthrough', RAC: 'RAC_Walkthrough' } as const;
/**
 * Worked out from the state because these screens serve both cases: `true` with a single unit,
 * `false` while a group is active.
 */
const unitOrGroup = { activeAppliance: (state: AppState) => !getActiveApplianceGroup(state) };

export const airConditioners: Subsystem = {
  name: 'airConditioners',
  subject: { activeAppliance: true },
  logic: {
    slices: [],
    on: [appliancesSlice.actions.commandAccepted],
    // Only the action above is imported directly. The logic that goes with it stays behind this
    // import.
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    [Screen.AirConditionerPrograms]: {
      load: async () => (await import('./programs/AirConditionerProgramsScreen')).AirConditionerProgramsScreen,
      subject: unitOrGroup,
    },
    [Screen.AirConditionerProgramDetail]: {
      // Reached from the program list, and also through `openProgram`, which is brought to
      // `programPages` below.
      load: async () =>
        (await import('./programs/AirConditionerProgramDetailScreen')).AirConditionerProgramDetailScreen,
    },
    [Screen.HolidayMode]: { load: async () => (await import('./schedules/holiday/HolidayModeScreen')).HolidayMode },
    [Screen.MaintenanceAC]: { load: async () => (await import('./self-clean/MaintenanceAcScreen')).MaintenanceAc },
    OutdoorConfigurationList: {
      load: async () => (await import('./outdoor-unit/OutdoorConfigurationListScreen')).OutdoorConfigurationList,
      subject: { activeAppliance: 'kept' },
    },
    OutdoorConfiguration: {
      load: async () => (await import('./outdoor-unit/OutdoorConfigurationScreen')).OutdoorConfiguration,
    },
    [Screen.WeatherInformation]: {
      load: async () => (await import('./weather/WeatherInformationScreen')).WeatherInformation,
      subject: unitOrGroup,
    },
    [Screen.DeniedWeatherInformation]: {
      load: async () => (await import('./weather/DeniedWeatherInformationScreen')).DeniedWeatherInformation,
      subject: { activeAppliance: 'kept' },
    },
    ACWalkthrough: { load: async () => (await import('../tutorials/ACWalkthroughScreen')).ACWalkthroughScreen },
  },
  brings: [
    dashboardBodies.with({ for: ['AC'], load: async () => (await import('./dashboard/AcDashboard')).AcDashboard }),
    walkthroughs.with({
      ...firstSteps,
      for: ['AC'],
      route: 'ACWalkthrough',
      // 'RAC' gives 'RAC_Walkthrough'. Without an installation type the result is falsy, so no
      // walkthrough is named.
      atFirstOpening: ({ applianceInstallationType: type }) => type && firstTutorials[type],
    }),
    programPages.with({ for: ['AC'], load: async () => (await import('./programs/openProgram')).openProgram }),
    cardLines.with({ for: ['AC'], load: async () => (await import('./ActivityInfoAC')).ActivityInfoAC }),
    cardInteractions.with({
      for: ['AC'],
      load: async () => (await import('./ApplianceCardInteractionAC')).ApplianceCardInteractionAC,
    }),
  ],
};
