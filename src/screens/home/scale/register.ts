/*
 * Registers the virtual scale with the app: its slice name, its logic and its four screens. The
 * logic and screens sit behind dynamic imports, so registering them doesn't load their modules.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const virtualScale: Subsystem = {
  name: 'virtualScale',
  logic: { slices: ['virtualScale'], load: async () => (await import('./logic')).logic },
  screens: {
    HubVirtualScale: { load: async () => (await import('./HubVirtualScaleScreen')).HubVirtualScaleScreen },
    HubGarmentSearch: { load: async () => (await import('./HubGarmentSearchScreen')).HubGarmentSearchScreen },
    HubSelectAppliance: { load: async () => (await import('./HubSelectApplianceScreen')).HubSelectApplianceScreen },
    HubMeasureUnitEdit: { load: async () => (await import('./HubMeasureUnitEditScreen')).HubMeasureUnitEditScreen },
  },
};
