/*
 * Connects the thermostat routes with their screens and says which route parameters name the
 * subject of each. Screens are imported inside `load`, so their code is only requested when a
 * route is loaded.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

const zone = { params: { idZone: 'string' } } as const;
/**
 * Both zone routes share this entry, so `ThermostatsStatus` and `HeatingModeZone` load the same
 * component.
 */
const roomsOfZone = {
  load: async () => (await import('./ThermostatsStatusScreen')).ThermostatsStatusScreen,
  subject: zone,
};

export const heatPumpThermostats: Subsystem = {
  name: 'heatPumpThermostats',
  subject: { activeAppliance: true },
  screens: {
    ThermostatsStatus: roomsOfZone,
    HeatingModeZone: roomsOfZone,
    [Screen.ThermostatTempSelection]: {
      load: async () => (await import('./ThermostatTemperatureScreen')).ThermostatTemperatureScreen,
      subject: zone,
    },
    [Screen.ThermostatDetails]: {
      load: async () => (await import('./ThermostatDetailsScreen')).ThermostatDetailsScreen,
      subject: zone,
    },
    [Screen.ThermostatSchedule]: {
      load: async () => (await import('./ThermostatScheduleScreen')).ThermostatScheduleScreen,
      subject: { params: { id: 'string' } },
    },
  },
};
