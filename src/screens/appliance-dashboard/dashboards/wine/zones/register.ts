/*
 * Registers the wine zones under one name, with logic and a screen whose modules are imported only
 * once their load functions are called.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { utilsSlice } from '@/services/state/utilsSlice';

export const wineZones: Subsystem = {
  name: 'wine-zones',
  subject: { activeAppliance: true },
  logic: {
    slices: [],
    on: [utilsSlice.actions.getWCLastPrograms, utilsSlice.actions.setWCLastPrograms],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    SetPrograms: { load: async () => (await import('./SetProgramsScreen')).SetPrograms },
  },
};
