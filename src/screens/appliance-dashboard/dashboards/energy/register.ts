/*
 * Registers the screens of the energy area under the names used for navigation. Each entry's load
 * function imports its module dynamically and picks out the one component, so a screen's code is
 * requested when load is called and not when this object is created. The slice logic is loaded in
 * the same way. Screens that work on one appliance declare so in subject, some of them along with
 * the route params they take.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

/**
 * Shared by the entries below that work on the active appliance. Entries that also take params
 * spread it, so activeAppliance stays next to their own params.
 */
const ofAppliance = { activeAppliance: true } as const;

export const energy: Subsystem = {
  name: 'energy',
  logic: { slices: ['energy'], load: async () => (await import('./logic')).logic },
  screens: {
    SmartSolar: { load: async () => (await import('./providers/SmartSolarScreen')).SmartSolarScreen },
    [Screen.StandardSmartPrograms]: {
      load: async () => (await import('./providers/StandardSmartProgramsScreen')).StandardSmartPrograms,
      subject: ofAppliance,
    },
    [Screen.SmartTariffScheduleWashing]: {
      load: async () => (await import('./tariff/SmartTariffScheduleWashingScreen')).SmartTariffScheduleWashing,
      subject: { ...ofAppliance, params: { info: 'object' } },
    },
    SmartTariffScheduleTimeSelection: {
      load: async () =>
        (await import('./tariff/SmartTariffScheduleTimeSelectionScreen')).SmartTariffScheduleTimeSelection,
      subject: { ...ofAppliance, params: { info: 'object' } },
    },
    [Screen.EnergyOptimizedSchedule]: {
      load: async () =>
        (await import('@/scheduling/smart-energy/EnergyOptimizedScheduleScreen')).EnergyOptimizedScheduleScreen,
      subject: ofAppliance,
    },
    [Screen.EnergyOptimizedScheduleWashing]: {
      load: async () =>
        (await import('@/scheduling/smart-energy/EnergyOptimizedScheduleWashingScreen'))
          .EnergyOptimizedScheduleWashingScreen,
      subject: ofAppliance,
    },

    [Screen.ScenarioInverter]: {
      load: async () => (await import('./scenarios/InverterScenariosScreen')).InverterScenarios,
    },
    SmartEnergyScenariosInfo: {
      load: async () => (await import('./scenarios/SmartEnergyScenariosInfoScreen')).SmartEnergyScenariosInfo,
    },
    AcScenarioCycleDetails: {
      // AcEnergyTab navigates here without params, because the screen takes its appliance from the
      // active one. InverterScenarios instead names the appliance on the way, as
      // activeApplianceId.
      load: async () => (await import('./scenarios/AcScenarioCycleDetailsScreen')).AcScenarioCycleDetails,
      subject: ofAppliance,
    },
    SmartScenarioSchedule: {
      // The key in params must match what the callers send: the scenario list and the preset cards
      // both navigate here with applianceMacAddress.
      load: async () =>
        (await import('@/scheduling/smart-energy/scenario/SmartScenarioScheduleScreen')).SmartScenarioScheduleScreen,
      subject: { params: { applianceMacAddress: 'string' } },
    },
    CycleStartSlot: {
      load: async () => (await import('@/scheduling/smart-energy/scenario/CycleStartSlotScreen')).CycleStartSlotScreen,
    },
  },
};
