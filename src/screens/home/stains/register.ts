/*
 * Registers the stain guide with its slice name, logic and three screens, whose modules are
 * imported when their loaders are called.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const stainGuide: Subsystem = {
  name: 'stainGuide',
  logic: { slices: ['stains'], load: async () => (await import('./logic')).logic },
  screens: {
    HubStainsWidget: { load: async () => (await import('./HubStainsWidgetScreen')).HubStainsWidgetScreen },
    HubStainsResult: {
      // The parameters listed below are the four fields of `StainQuery`, all of them strings.
      load: async () => (await import('./HubStainsResultScreen')).HubStainsResultScreen,
      subject: { params: { stain: 'string', fabric: 'string', colour: 'string', preTreatment: 'string' } },
    },
    ScanToCareTutorial: { load: async () => (await import('./ScanToCareTutorialScreen')).ScanToCareTutorialScreen },
  },
};
