/*
 * Declares the two remote control help screens, each imported only when its load runs. The first
 * also asks for an active appliance.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const remoteControl: Subsystem = {
  name: 'remoteControl',
  screens: {
    NoRemoteControlAppliance: {
      load: async () => (await import('./NoRemoteControlApplianceScreen')).NoRemoteControlApplianceScreen,
      subject: { activeAppliance: true },
    },
    RemoteControlActivation: {
      load: async () => (await import('./RemoteControlActivationScreen')).RemoteControlActivationScreen,
    },
  },
};
